export interface Outcome {
  passed: number;
  failed: number;
  /** How many of those that passed had failed at first. */
  repeated?: number;
  /** Explains what has failed. */
  output: string;
}

export type Check = () => Promise<Outcome>;
