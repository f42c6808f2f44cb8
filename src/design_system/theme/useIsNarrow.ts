import { useWindowDimensions } from 'react-native';

/** On the smallest phones a long word and large ornaments don't fit in one row. */
export const useIsNarrow = () => useWindowDimensions().width < 360;
