import { View } from 'react-native';

interface Props {
  by: number;
}

/** Browsers don't know `hitSlop`: an unseen child that is larger than its control does the same. */
export const TouchArea = ({ by }: Props) =>
  by > 0 ? <View style={{ position: 'absolute', top: -by, bottom: -by, start: -by, end: -by }} /> : null;
