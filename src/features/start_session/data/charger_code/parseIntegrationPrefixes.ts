import { QrCodePrefixRoamingEnum, type RoamingQrPrefix } from '@/backend_client';

/** The code counts connectors from 0, the id from 1; a code without a connector means the first. */
const withConnector = (code: string): string => {
  const connector = /:([0-5])$/.exec(code)?.[1];
  return connector === undefined ? `${code}*1` : `${code.slice(0, -2)}*${Number(connector) + 1}`;
};

const parseIntegrationQRCode = (
  text: string,
  { type, strip_prefix, append_prefix }: RoamingQrPrefix,
): string | undefined => {
  const rest = text.slice(strip_prefix.length);
  const prefix = append_prefix ?? '';
  if (type === QrCodePrefixRoamingEnum.Simple) return rest.startsWith(prefix) ? rest : prefix + rest;
  if (type === QrCodePrefixRoamingEnum.Noodoe) return withConnector(prefix + rest);
  return undefined;
};

/** The id in a code that another operator has printed, by the backend's rules. */
export const parseIntegrationPrefixes = (
  text: string,
  { integrationPrefixes = [] }: { integrationPrefixes?: readonly RoamingQrPrefix[] },
): string | undefined =>
  integrationPrefixes
    .filter(({ strip_prefix }) => strip_prefix && text.startsWith(strip_prefix))
    .map((rule) => parseIntegrationQRCode(text, rule))
    .find(Boolean);
