export interface Outcome {
  passed: number;
  failed: number;
  /** Explains what has failed. */
  output: string;
}

export type Check = () => Promise<Outcome>;
