/** Texts by key, kept between runs, read and written at once. */
export interface KeyValueStore {
  /** False where the device keeps nothing: all is forgotten with the page or process. */
  readonly outlastsRun: boolean;
  read(key: string): string | undefined;
  write(key: string, text: string): void;
  remove(key: string): void;
  keys(): string[];
  /** Tells which key another tab of the browser has changed. On phones it never calls. */
  readonly onChangeElsewhere: (listener: (key: string) => void) => void;
}
