const literally = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);

/** The id that follows one of the brand's prefixes, up to where an address would go on. */
export const parseBrandQrPrefixes = (
  text: string,
  { brandScanQrPrefixes }: { brandScanQrPrefixes?: readonly string[] | null } = {},
): string | undefined =>
  brandScanQrPrefixes
    // An empty one stands before every text.
    ?.filter((prefix) => prefix.trim())
    .map((prefix) => new RegExp(`${literally(prefix)}([^/?#]*)`, 'i').exec(text)?.[1])
    .find(Boolean);
