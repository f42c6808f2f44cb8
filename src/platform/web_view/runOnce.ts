/** Android may run a script twice in the same page. iOS wants the script to end in a value, `true`. */
export const runOnce = (script: string): string =>
  `(() => { if (window.isPrepared) return; window.isPrepared = true;\n${script}\n})(); true;`;
