import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { ChargerId } from '@/backend_client';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { laidOut } from '@/platform/layout_direction/laidOut';

import type { HomeCharger } from '../../data/homeChargerRules';
import { PersonalChargingHeader } from '../header/PersonalChargingHeader';
import { ChargerPage } from './ChargerPage';
import { PageDots } from './PageDots';

interface Props {
  chargers: HomeCharger[];
  /** The charger to bring into view. */
  focusedId?: ChargerId;
  onFocusShown?: () => void;
}

/** Waits until the screen has opened, so that the user sees the row move. */
const FOCUS_DELAY = 500;
/** How many pages are rendered on either side of the one in view. */
const NEIGHBOURS = 5;

/**
 * One page for each charger, under the header of the one in view. Android, iOS and browsers measure the scrolling of a
 * mirrored row in three ways, so the row always runs from the left, and the pages are reversed instead.
 */
export const ChargerCarousel = ({ chargers, focusedId, onFocusShown }: Props) => {
  const pages = isRTLEnabled() ? [...chargers].reverse() : chargers;
  const row = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);

  // The charger in view stays there when others are added or removed. When it is removed itself, the next one follows.
  const [last, setLast] = useState({ id: chargers[0]?.id, index: 0 });
  const visible = chargers.find(({ id }) => id === last.id) ?? chargers[last.index] ?? chargers.at(-1);
  const remember = (charger: HomeCharger | undefined) => {
    const index = chargers.findIndex((each) => each === charger);
    if (charger && (charger.id !== last.id || index !== last.index)) setLast({ id: charger.id, index });
  };
  remember(visible);
  const visibleIndex = pages.findIndex((page) => page === visible);

  const scrollTo = (id: ChargerId | undefined, animated = true) =>
    row.current?.scrollTo({ x: pages.findIndex((page) => page.id === id) * width, animated });
  const keepInView = () => scrollTo(visible?.id, false);

  const order = pages.map(({ id }) => id).join();
  const afterReordering = useEffectEvent(keepInView);
  useLayoutEffect(() => afterReordering(), [order, width]);

  const isLaidOut = width > 0;
  const showFocused = useEffectEvent(() => {
    scrollTo(focusedId);
    onFocusShown?.();
  });
  useEffect(() => {
    if (focusedId === undefined || !isLaidOut) return;
    const timer = setTimeout(() => showFocused(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [focusedId, isLaidOut]);

  return (
    <>
      <PersonalChargingHeader personalCharger={visible} />
      {chargers.length > 1 && <PageDots chargers={chargers} visible={visible} onChoose={({ id }) => scrollTo(id)} />}
      <View
        testID="personalCharging-pages"
        {...laidOut('ltr', { flex: 1 })}
        // A screen that lies under another has no width in the browser.
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      >
        {isLaidOut && (
          <ScrollView
            ref={row}
            testID="personalCharging-carousel"
            horizontal
            pagingEnabled
            decelerationRate="fast"
            bounces={false}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            contentContainerStyle={{ height: '100%' }}
            onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
              layoutMeasurement.width > 0 && remember(pages[Math.round(contentOffset.x / width)])
            }
            onContentSizeChange={keepInView}
          >
            {pages.map((charger, index) => (
              <ChargerPage
                key={charger.id}
                charger={charger}
                width={width}
                isVisible={charger === visible}
                isNear={Math.abs(index - visibleIndex) <= NEIGHBOURS}
              />
            ))}
          </ScrollView>
        )}
      </View>
    </>
  );
};
