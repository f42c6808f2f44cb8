/** Makes a font's module its file's path, as Metro does, so that tests can read the file. */
module.exports = { process: (_text, file) => ({ code: `module.exports = ${JSON.stringify(file)}` }) };
