/** A page has no such button; the browser's own one is the navigation's. */
export const useBackButton = (_onBack: () => void, _isTaken?: boolean): void => undefined;
