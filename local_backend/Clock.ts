interface Step {
  run: () => void;
  /** Moment of the backend's own time, in ms. */
  due: number;
  timer?: NodeJS.Timeout;
}

/**
 * The backend's only clock. Everything that lives here takes its time from it: to speed it up speeds up every life at
 * once, and to stop it ends every timer. Time stamps stay real, as phones compare them with their own clock.
 */
export class Clock {
  private readonly steps = new Set<Step>();
  private elapsed = 0;
  private elapsedAt = performance.now();
  private isStopped = false;

  constructor(
    private speedFactor = 1,
    readonly now: () => number = Date.now,
  ) {}

  get speed(): number {
    return this.speedFactor;
  }

  set speed(speed: number) {
    this.elapsed = this.lived();
    this.elapsedAt = performance.now();
    this.speedFactor = speed;
    for (const step of this.steps) this.arm(step);
  }

  /** Runs the step once; call the result to cancel it. */
  after(seconds: number, run: () => void): () => void {
    const step: Step = { run, due: this.lived() + seconds * 1000 };
    if (!this.isStopped) {
      this.steps.add(step);
      this.arm(step);
    }
    return () => this.drop(step);
  }

  /** How many milliseconds a life of so many seconds gets ahead of real time. */
  lead(seconds: number): number {
    return seconds * 1000 * (1 - 1 / this.speedFactor);
  }

  iso(secondsFromNow = 0): string {
    return new Date(this.now() + secondsFromNow * 1000).toISOString();
  }

  /** Cancels everything that is planned. */
  clear(): void {
    for (const step of this.steps) this.drop(step);
  }

  stop(): void {
    this.isStopped = true;
    this.clear();
  }

  private lived(): number {
    return this.elapsed + (performance.now() - this.elapsedAt) * this.speedFactor;
  }

  private arm(step: Step): void {
    clearTimeout(step.timer);
    step.timer = setTimeout(
      () => {
        this.steps.delete(step);
        step.run();
      },
      (step.due - this.lived()) / this.speedFactor,
    );
  }

  private drop(step: Step): void {
    clearTimeout(step.timer);
    this.steps.delete(step);
  }
}
