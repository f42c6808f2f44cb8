/** What the system does with an address that leaves the app. */
export interface LinkHandler {
  canOpen: (address: string) => Promise<boolean>;
  open: (address: string) => Promise<void>;
}
