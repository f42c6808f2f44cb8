/** A ratio: how many times as long the app takes as the bare libraries do. Both are measured in the same run. */
export interface Measurement {
  name: string;
  limit: number;
  ratio: () => Promise<number>;
}
