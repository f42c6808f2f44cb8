/** Browsers have no such button; their own one belongs to the navigation. */
export const useBackButton = (_onBack: () => void, _isTaken?: boolean): void => undefined;
