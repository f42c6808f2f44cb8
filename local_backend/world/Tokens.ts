import { randomBytes } from 'node:crypto';
import type { TokenAnswer } from '@/backend_client';

interface Grant {
  userId: number;
  expiresAt: number;
  refreshToken: string;
}

const REFRESH_DAYS = 30;
const bare = (authorization = '') => authorization.replace(/^Bearer /, '');
const secret = () => randomBytes(24).toString('base64url');

/** Who is signed in. A refresh token works once and gives way to the next one. */
export class Tokens {
  /** Seconds; a test may shorten it. */
  lifetime = 3600;
  private readonly grants = new Map<string, Grant>();
  private readonly refreshes = new Map<string, { accessToken: string; userId: number; expiresAt: number }>();

  constructor(private readonly now: () => number) {}

  grant(userId: number): TokenAnswer {
    const [accessToken, refreshToken] = [secret(), secret()];
    this.grants.set(accessToken, { userId, refreshToken, expiresAt: this.now() + this.lifetime * 1000 });
    this.refreshes.set(refreshToken, { accessToken, userId, expiresAt: this.now() + REFRESH_DAYS * 86_400_000 });
    return { access_token: accessToken, refresh_token: refreshToken, expires_in: this.lifetime };
  }

  /** Null when the refresh token is unknown, used or too old. */
  refresh(refreshToken: string): TokenAnswer | null {
    const held = this.refreshes.get(refreshToken);
    if (!held) return null;
    this.withdraw(held.accessToken);
    return held.expiresAt > this.now() ? this.grant(held.userId) : null;
  }

  /** The holder of a valid `Authorization` header. */
  userId(authorization: string | undefined): number | null {
    const grant = this.grants.get(bare(authorization));
    return grant && grant.expiresAt > this.now() ? grant.userId : null;
  }

  withdraw(authorization: string | undefined): void {
    const accessToken = bare(authorization);
    const grant = this.grants.get(accessToken);
    if (grant) this.refreshes.delete(grant.refreshToken);
    this.grants.delete(accessToken);
  }

  withdrawAll(userId: number): void {
    for (const [accessToken, grant] of this.grants) if (grant.userId === userId) this.withdraw(accessToken);
  }

  /** Every access token ends now; refreshing still works. */
  expireAll(): void {
    for (const grant of this.grants.values()) grant.expiresAt = 0;
  }
}
