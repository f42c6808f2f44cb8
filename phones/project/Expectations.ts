/** What one system's project is held against. Tests that the other system lacks are defined on the way. */
export type Expectations = (given: {
  /** A file of the project, by the end of its path. */
  read: (name: string) => string;
  /** The app's own source for phones. */
  code: string;
  /** The crash reporter's. */
  key: string;
  auth0Callback: () => Promise<URL>;
}) => {
  registeredLinks: string[];
  declaredSchemes: string[];
  /** Starts the crash reporter. */
  starter: string;
  holds: [what: string, text: string, expected: string | RegExp][];
};
