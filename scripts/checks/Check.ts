export interface Outcome {
  passed: number;
  failed: number;
  /** Explains the failures. */
  output: string;
}

export type Check = () => Promise<Outcome>;
