/*
 * Shows the selected location in a bottom sheet and follows it while the sheet is open and the
 * screen has focus. A new selection starts a timer that opens the sheet, or expands it to the
 * zones if the operator's settings ask for that. Scrolling takes two steps: expandTo stores the
 * target view, and settle scrolls to it once the sheet reports full height.
 */
import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import type { EvseId, LocationId } from '@/backend_client';
import { BottomDrawer, type BottomDrawerHandle } from '@/design_system/components/bottom_drawer/BottomDrawer';
import { useFollowLocation } from '@/features/locations/components/location/useFollowLocation';
import { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { isAndroid } from '@/platform/device/operatingSystem';
import type { Position } from '@/platform/geolocation/types';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { BottomDrawerContent } from './BottomDrawerContent';
import { BottomDrawerHeader } from './BottomDrawerHeader';

/**
 * Stops are the sheet's snap indexes: -1 is closed, 0 the lowest and 2 the full height.
 */
const CLOSED = -1;
const FULL = 2;
/** Time that the map's screen needs to appear and be laid out. */
const FIRST_OPEN_DELAY = isAndroid ? 500 : 200;

interface Props {
  /** A new object for each press, also on the same pin. */
  selection: { id: LocationId } | undefined;
  userPosition: Position | undefined;
}

/** The sheet with the location that was pressed on the map. */
export const LocationDrawer = ({ selection, userPosition }: Props) => {
  const { locationDetails: location } = useLocationDetails(selection?.id);
  const listsDirectly = Boolean(useSettings().features?.pins?.isDirectEvseListingEnabled);
  const isInView = useIsFocused();
  const drawer = useRef<BottomDrawerHandle>(null);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  const top = useRef<View>(null);
  const zones = useRef<View>(null);
  // Filled by the cards as they mount and set to null as they go. With no card for an id, expandTo
  // still expands but doesn't scroll.
  const cards = useRef(new Map<EvseId, View | null>());
  const [stop, setStop] = useState(CLOSED);
  useFollowLocation(isInView && stop !== CLOSED ? location : undefined);

  // The drawer scrolls only at full height: until then, the card to scroll to waits here.
  const waiting = useRef<View>(null);
  const scrollToWaiting = () => {
    // Both are window positions, so their difference doesn't depend on how far the list has
    // scrolled: a card at 900 with the top at 100 gives 800.
    waiting.current?.measureInWindow((_left, y) =>
      top.current?.measureInWindow((_start, topY) => scrollView.current?.scrollTo({ y: y - topY, animated: true })),
    );
    // Cleared so that a later drag to full height doesn't jump to an old target.
    waiting.current = null;
  };
  const expandTo = (view: View | null | undefined) => {
    waiting.current = view ?? null;
    // At full height there is no move for settle to wait for, so the scroll happens at once.
    if (stop === FULL) scrollToWaiting();
    else drawer.current?.expand();
  };
  const settle = (index: number) => {
    setStop(index);
    if (index === FULL) scrollToWaiting();
  };

  // The first opening waits for the layout; from onFocus on, the delay is 0.
  const openDelay = useRef(FIRST_OPEN_DELAY);
  useFocusCallbacks({ focusDelay: FIRST_OPEN_DELAY + 500, onFocus: () => void (openDelay.current = 0) });
  // An effect event reads the setting and the stop as they are when the timer fires, without
  // restarting the timer when they change.
  const open = useEffectEvent(() => (listsDirectly ? expandTo(zones.current) : drawer.current?.open()));
  useEffect(() => {
    if (!selection) return undefined;
    const timer = setTimeout(() => open(), openDelay.current);
    return () => clearTimeout(timer);
  }, [selection]);

  // A boolean, so going from one pin to another doesn't run the cleanup below and close the
  // drawer.
  const hasSelection = selection !== undefined;
  const close = useEffectEvent(() => drawer.current?.close());
  // Closes only an open drawer: one closed while the map is still being laid out stays ajar, over the alerts.
  useEffect(() => (hasSelection ? () => close() : undefined), [hasSelection]);

  // The content's key remounts it for another location, so that no state carries over.
  return (
    <BottomDrawer
      bottomDrawerRef={drawer}
      scrollViewRef={scrollView}
      setSnapIndex={settle}
      mainContent={
        <View ref={top} collapsable={false}>
          {location && (
            <BottomDrawerHeader
              location={location}
              userPosition={userPosition}
              showArrow={stop === 0}
              onConnectorPress={(id) => expandTo(cards.current.get(id))}
            />
          )}
        </View>
      }
      additionalContent={
        location && (
          <BottomDrawerContent
            key={location.id}
            location={location}
            zonesRef={zones}
            onCard={(id, card) => void cards.current.set(id, card)}
          />
        )
      }
    />
  );
};
