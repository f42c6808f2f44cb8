/** How many times as much ours takes as the bare thing does, both taken in this run. */
export interface Measurement {
  name: string;
  limit: number;
  ratio: () => Promise<number>;
}
