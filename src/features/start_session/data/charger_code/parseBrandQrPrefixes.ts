const literally = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);

/** The id after one of the brand's prefixes, without what may follow it in an address. */
export const parseBrandQrPrefixes = (
  text: string,
  { brandScanQrPrefixes }: { brandScanQrPrefixes?: readonly string[] | null } = {},
): string | undefined =>
  brandScanQrPrefixes
    // An empty prefix would match every text.
    ?.filter((prefix) => prefix.trim())
    .map((prefix) => new RegExp(`${literally(prefix)}([^/?#]*)`, 'i').exec(text)?.[1])
    .find(Boolean);
