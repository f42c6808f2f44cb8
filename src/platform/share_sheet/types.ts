/** Offers a link to the apps of the device. False when the user thought better of it. */
export type ShareLink = (content: { message: string; url: string }) => Promise<boolean>;
