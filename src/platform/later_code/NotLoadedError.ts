/** Code or data for the screen didn't arrive: another try may bring it. */
export class NotLoadedError extends Error {
  override readonly name = 'NotLoadedError';
}
