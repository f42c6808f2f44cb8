/** Places where requests wait for as long as a test wants. An open gate stays open. */
export class Gates {
  private readonly opened = new Set<string>();
  private waiting: { name: string; pass: () => void }[] = [];

  async waitAt(name: string): Promise<void> {
    if (!this.opened.has(name)) await new Promise<void>((pass) => this.waiting.push({ name, pass }));
  }

  isReached(name: string): boolean {
    return this.waiting.some((each) => each.name === name);
  }

  open(name: string): void {
    this.opened.add(name);
    for (const each of this.waiting) if (each.name === name) each.pass();
    this.waiting = this.waiting.filter((each) => each.name !== name);
  }
}
