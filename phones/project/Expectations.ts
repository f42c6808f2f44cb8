/** The tests of one system's project. It may also define tests that the other system doesn't have. */
export type Expectations = (given: {
  /** Reads a file of the project, named by the end of its path. */
  read: (name: string) => string;
  /** The app's own source for phones. */
  code: string;
  /** The crash reporter's key. */
  key: string;
  auth0Callback: () => Promise<URL>;
}) => {
  registeredLinks: string[];
  declaredSchemes: string[];
  /** The name of the native code that starts the crash reporter. */
  starter: string;
  holds: [what: string, text: string, expected: string | RegExp][];
};
