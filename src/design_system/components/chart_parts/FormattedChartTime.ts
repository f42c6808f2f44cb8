/** The texts under a chart; each may be empty. */
export interface FormattedChartTime {
  startTime: string;
  midTime: string;
  endTime: string;
}
