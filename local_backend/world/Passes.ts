import { randomBytes, randomInt } from 'node:crypto';

type PassKind = 'login-link' | 'pin' | 'nonce' | 'identity' | 'email' | 'phone' | 'password-reset' | 'cancellation';

interface Pass {
  kind: PassKind;
  code: string;
  userId: number;
  expiresAt: number;
}

export const newCode = (): string => randomBytes(16).toString('hex');
export const newDigits = (length: number): string => String(randomInt(10 ** length)).padStart(length, '0');

/** One-time codes that went out in a message or an address, each good for one user and one purpose. */
export class Passes {
  private passes: Pass[] = [];

  constructor(private readonly now: () => number) {}

  /** A new pass takes the place of the user's earlier one of the same kind. */
  issue(kind: PassKind, userId: number, code: string, minutes = 15): string {
    this.passes = this.passes.filter((pass) => pass.kind !== kind || pass.userId !== userId);
    this.passes.push({ kind, code, userId, expiresAt: this.now() + minutes * 60_000 });
    return code;
  }

  /** Uses a pass up, and tells whose it was. If `userId` names another user, the pass stays. */
  redeem(kind: PassKind, code: string, userId?: number): number | null {
    const found = this.passes.find(
      (pass) => pass.kind === kind && pass.code === code && (userId === undefined || pass.userId === userId),
    );
    this.passes = this.passes.filter((pass) => pass !== found);
    return found && found.expiresAt > this.now() ? found.userId : null;
  }
}
