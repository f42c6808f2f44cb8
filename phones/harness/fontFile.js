/** A font's module is its address, as with Metro, so that tests can read the file. */
module.exports = { process: (_text, file) => ({ code: `module.exports = ${JSON.stringify(file)}` }) };
