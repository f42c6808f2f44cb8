/** Offers a link to the apps of the device. False when the user has closed the offer. */
export type ShareLink = (content: { message: string; url: string }) => Promise<boolean>;
