import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { ChargerId, PersonalChargePoint } from '@/backend_client';
import { useTheme } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { laidOut } from '@/platform/layout_direction/laidOut';

import { PersonalChargingHeader } from '../header/PersonalChargingHeader';
import { PersonalChargingContent } from '../page/PersonalChargingContent';

interface Props {
  chargers: PersonalChargePoint[];
  /** The charger to bring into view. */
  focusedId?: ChargerId;
  onFocusShown?: () => void;
}

/** Lets the screen arrive first, so that the move is seen. */
const FOCUS_DELAY = 500;

/**
 * One page for each charger, under the header of the one in view. The three platforms count a mirrored row's offset in
 * three ways, so the row always runs from the left and the pages change places instead.
 */
export const ChargerCarousel = ({ chargers, focusedId, onFocusShown }: Props) => {
  const { theme } = useTheme();
  const isRTL = isRTLEnabled();
  const pages = isRTL ? [...chargers].reverse() : chargers;
  const row = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [scrolledTo, setScrolledTo] = useState(isRTL ? pages.length - 1 : 0);
  const place = Math.min(scrolledTo, pages.length - 1);
  const visible = pages[place];

  const showFocused = useEffectEvent(() => {
    row.current?.scrollTo({ x: pages.findIndex(({ id }) => id === focusedId) * width });
    onFocusShown?.();
  });
  useEffect(() => {
    if (focusedId === undefined) return;
    const timer = setTimeout(() => showFocused(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [focusedId]);

  return (
    <>
      <PersonalChargingHeader personalCharger={visible} />
      {chargers.length > 1 && (
        <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: theme.spacingXXS }}>
          {chargers.map((charger) => (
            <View
              key={charger.id}
              style={{
                width: 8,
                height: 8,
                borderRadius: 4,
                backgroundColor: charger === visible ? theme.color3 : theme.color2,
              }}
            />
          ))}
        </View>
      )}
      <View
        {...laidOut('ltr', { flex: 1, marginTop: theme.spacingXS })}
        // A screen that lies under another has no width in the browser.
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      >
        {width > 0 && (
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
            onScroll={({ nativeEvent }) => setScrolledTo(Math.max(0, Math.round(nativeEvent.contentOffset.x / width)))}
            onContentSizeChange={() => row.current?.scrollTo({ x: place * width, animated: false })}
          >
            {pages.map((charger) => (
              <View
                key={charger.id}
                aria-hidden={charger !== visible}
                {...laidOut(isRTL ? 'rtl' : 'ltr', { width, height: '100%' })}
              >
                <ScrollView
                  testID={`personalCharging-page-${charger.id}`}
                  showsVerticalScrollIndicator={false}
                  contentContainerStyle={{
                    paddingHorizontal: theme.spacingS,
                    paddingTop: theme.spacingXXS,
                    paddingBottom: theme.spacingL,
                  }}
                >
                  <PersonalChargingContent personalCharger={charger} />
                </ScrollView>
              </View>
            ))}
          </ScrollView>
        )}
      </View>
    </>
  );
};
