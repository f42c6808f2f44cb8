/** Tells the push service whose device this is. */
export interface PushUser {
  logIn(userId: string): void;
  logOut(): void;
  /** Messages may also go to this address. */
  addEmail(email: string): void;
}

interface PushSubscription {
  /** The id under which messages reach the device. */
  id?: string;
  optedIn: boolean;
}

/** The service that brings push messages. Its listeners stay for the life of the process. */
export interface PushClient {
  /** Call it before anything else here. The service's logs tell who the user is: only testers' builds write them. */
  initialize(appId: string, writesLogs: boolean): void;
  getSubscriptionId(): Promise<string | null>;
  hasPermission(): Promise<boolean>;
  /** Tells whether messages are allowed now. Where the system no longer asks, it leads to the settings. */
  requestPermission(): Promise<boolean>;
  /** Tells where the user is, for messages that the sender shows inside the app. */
  addTrigger(key: string, value: string): void;
  onSubscriptionChange(listener: (current: PushSubscription, previous: PushSubscription) => void): void;
  onPermissionChange(listener: (isGranted: boolean) => void): void;
  /** The user has opened a message; the sender may have added data to it. */
  onTap(listener: (data: unknown) => void): void;
}
