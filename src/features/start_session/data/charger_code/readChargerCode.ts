import { plainLink } from '@/app/routes/plainLink';
import { RegexMatchers } from '@/app/routes/RegexMatchers';
import type { RoamingQrPrefix, Switch } from '@/backend_client';

import { parseBrandQrPrefixes } from './parseBrandQrPrefixes';
import { parseIntegrationPrefixes } from './parseIntegrationPrefixes';

/** An invitation to charge at somebody's home. */
interface ShareCode {
  code: string;
  /** When the invitation was shown, in Unix seconds. */
  timestamp: number;
}

/** What a scanned code stands for. */
export type ChargerCode = { share: ShareCode } | { evseIdentifier: string };

interface OperatorRules {
  /** Whether a text that fits no pattern may still be the id of a charger. */
  isQRCodeFallbackSearchEnabled?: Switch;
  integrationPrefixes?: readonly RoamingQrPrefix[];
  brandScanQrPrefixes?: readonly string[];
}

/** Reads an invitation, whose code contains the whole web address. */
const readShareCode = (link: string): ShareCode | undefined => {
  const path = link.slice(Math.max(0, link.indexOf('public/share-code')));
  if (!RegexMatchers.PersonalChargingRequestAccess.test(path)) return undefined;
  const [, , code, , timestamp] = path.split(/[/?=]/);
  return code && timestamp ? { code, timestamp: Number(timestamp) } : undefined;
};

/** The first pattern that fits counts. */
const patterns: readonly { pattern: RegExp; group: 0 | 1; isOwnLink?: true; isForFallback?: true }[] = [
  { pattern: RegexMatchers.CsInterchange, group: 1, isOwnLink: true },
  { pattern: RegexMatchers.PublicPrivateCharging, group: 1, isOwnLink: true },
  { pattern: RegexMatchers.Bruxan, group: 1 },
  { pattern: RegexMatchers.Zemplo, group: 1, isForFallback: true },
  { pattern: RegexMatchers.Emi3, group: 0 },
  { pattern: RegexMatchers.MaltaGovernmentFormat, group: 0 },
];

/** Reads a scanned code; `undefined` if it belongs to no charger. Typed ids are looked up without this. */
export const readChargerCode = (text: string, rules: OperatorRules): ChargerCode | undefined => {
  const link = plainLink(text);
  const share = readShareCode(link);
  if (share) return { share };
  const evseIdentifier =
    patterns
      .filter(({ isForFallback }) => !isForFallback || rules.isQRCodeFallbackSearchEnabled)
      .map(({ pattern, group, isOwnLink }) => pattern.exec(isOwnLink ? link : text)?.[group])
      .find(Boolean) ??
    parseIntegrationPrefixes(text, rules) ??
    parseBrandQrPrefixes(text, rules) ??
    (rules.isQRCodeFallbackSearchEnabled ? text : undefined);
  return evseIdentifier ? { evseIdentifier } : undefined;
};
