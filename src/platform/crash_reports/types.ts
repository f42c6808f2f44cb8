/** What the reporter is about to send. */
export interface CrashReport {
  /** The thrown value itself. */
  cause: unknown;
  /** One for the error and one for each of its causes. */
  messages: string[];
}

export interface CrashReporterSettings {
  /** Without a key nothing is ever reported. On phones the native project must hold the same key. */
  apiKey?: string;
  codeBundleId: string;
  shouldSend: (report: CrashReport) => boolean;
  /** What a report may tell of an address that was requested or visited. */
  withoutSecrets: (address: string) => string;
}

/** Named sections of plain values; never a secret. */
export type ReportDetails = Record<string, Record<string, unknown>>;

export interface CrashReporter {
  start: (settings: CrashReporterSettings) => void;
  report: (error: Error, details?: ReportDetails) => void;
  leaveBreadcrumb: (message: string, details?: Record<string, unknown>) => void;
}
