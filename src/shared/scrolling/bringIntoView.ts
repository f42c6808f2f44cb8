import type { RefObject } from 'react';
import type { HostInstance, ScrollView } from 'react-native';

/** The types of React Native lack this method. */
type WithContent = ScrollView & { getInnerViewRef: () => HostInstance };

/** Leaves the heading above a part in view. */
const SPACE_ABOVE = 24;

/** Scrolls to a part of the scrolled content. */
export const bringIntoView = (
  { current: scrollView }: RefObject<ScrollView | null>,
  part: Pick<HostInstance, 'measureLayout'> | null | undefined,
): void => {
  if (!scrollView) return;
  part?.measureLayout((scrollView as WithContent).getInnerViewRef(), (_left, top) =>
    scrollView.scrollTo({ y: Math.max(0, top - SPACE_ABOVE), animated: true }),
  );
};
