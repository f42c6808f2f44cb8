/** Texts by key, kept between runs, read and written at once. */
export interface KeyValueStore {
  read(key: string): string | undefined;
  write(key: string, text: string): void;
  remove(key: string): void;
  keys(): string[];
}
