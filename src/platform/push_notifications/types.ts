/** Whose device this is, for whoever sends push messages. */
export interface PushUser {
  logIn(userId: string): void;
  logOut(): void;
  /** Messages may also go to this address. */
  addEmail(email: string): void;
}
