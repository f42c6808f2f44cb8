export interface StepProps {
  /** The step is done. */
  onNextStep: () => void;
}
