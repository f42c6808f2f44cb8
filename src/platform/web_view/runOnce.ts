/** Android may bring a script to the same page twice. The last word is the value that iOS wants to hear. */
export const runOnce = (script: string): string =>
  `(() => { if (window.isPrepared) return; window.isPrepared = true;\n${script}\n})(); true;`;
