import BottomSheet, {
  type BottomSheetBackgroundProps,
  BottomSheetScrollView,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { useImperativeHandle, useMemo, useRef, useState, type ReactNode, type Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ReduceMotion } from 'react-native-reanimated';

import { SCREEN_COLUMN } from '../../theme/screenColumn';
import { useTheme } from '../../theme/useTheme';
import { useCloseOnBack } from '../keyboard/useCloseOnBack';
import { useOutOfReach } from '../keyboard/useOutOfReach';
import { SheetHandle } from '../sheet_handle/SheetHandle';
import { DrawerBackdrop } from './DrawerBackdrop';
import { drawerStops } from './drawerStops';
import { useLastCallWins } from './useLastCallWins';

export interface BottomDrawerHandle {
  /** Shows the main content, from its top. */
  open: () => void;
  /** Fills the screen. */
  expand: () => void;
  close: () => void;
}

interface Props {
  /** Seen whole at the drawer's first stop. */
  mainContent: ReactNode;
  /** Seen at the higher stops, or by scrolling. */
  additionalContent?: ReactNode;
  /** Replaces the stops that follow from the main content's height. */
  fixedStops?: { heights: string[]; opensAt: number };
  bottomDrawerRef?: Ref<BottomDrawerHandle>;
  sheetRef?: Ref<BottomSheet>;
  scrollViewRef?: Ref<BottomSheetScrollViewMethods>;
  /** Called with the stop where the sheet has settled; -1 is closed. */
  setSnapIndex?: (index: number) => void;
  /** Makes the drawer a dialog of this name: the screen behind can't be used until it is closed. */
  dialogLabel?: string;
  testID?: string;
}

/** The library's own background tells screen readers that it is a slider. */
const Background = ({ style }: BottomSheetBackgroundProps) => <View pointerEvents="none" style={style} />;

/** Slides up from the bottom of the screen, and stays closed until it is opened; Back and Escape close it. */
export const BottomDrawer = ({
  mainContent,
  additionalContent,
  fixedStops,
  bottomDrawerRef,
  sheetRef,
  scrollViewRef,
  setSnapIndex,
  dialogLabel,
  testID,
}: Props) => {
  const { theme } = useTheme();
  const sheet = useRef<BottomSheet>(null);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  useImperativeHandle<BottomSheet | null, BottomSheet | null>(sheetRef, () => sheet.current);
  useImperativeHandle<BottomSheetScrollViewMethods | null, BottomSheetScrollViewMethods | null>(
    scrollViewRef,
    () => scrollView.current,
  );

  const layer = useRef<View>(null);
  const [isClosed, setIsClosed] = useState(true);
  useOutOfReach(layer, isClosed);

  const ask = useLastCallWins();
  // The sheet doesn't report a move back to the stop that it has just left.
  const move = (to: 'open' | 'closed', call: () => void) =>
    ask(() => {
      setIsClosed(to === 'closed');
      call();
    });
  const close = () => move('closed', () => sheet.current?.close());
  useImperativeHandle(bottomDrawerRef, () => ({
    open: () => {
      move('open', () => sheet.current?.snapToIndex(fixedStops?.opensAt ?? 0));
      scrollView.current?.scrollTo({ y: 0, animated: false });
    },
    expand: () => move('open', () => sheet.current?.expand()),
    close,
  }));
  useCloseOnBack(close, { isOpen: !isClosed, isInView: useIsFocused() });

  // A mouse's wheel does what a finger does: it first pulls the sheet up, then scrolls.
  const pulledByWheel = { onWheel: ({ deltaY }: { deltaY: number }) => deltaY > 0 && sheet.current?.expand() };

  const [mainHeight, setMainHeight] = useState(1);
  const stops = useMemo(() => drawerStops(mainHeight, theme), [mainHeight, theme]);

  return (
    <View
      ref={layer}
      pointerEvents="box-none"
      aria-hidden={isClosed}
      style={StyleSheet.absoluteFill}
      {...pulledByWheel}
      {...(dialogLabel && { role: 'dialog', 'aria-label': dialogLabel, 'aria-modal': !isClosed, tabIndex: -1 })}
    >
      {dialogLabel && !isClosed && <DrawerBackdrop drawer={layer} onClose={close} />}
      <BottomSheet
        ref={sheet}
        index={-1}
        snapPoints={fixedStops?.heights ?? stops}
        enableDynamicSizing={false}
        enablePanDownToClose
        // Slides also on a phone that is set to reduce motion: a sheet that already stands obeys the repeated call of
        // `useLastCallWins`, which may take it back to a stop that has just changed, and so leave it ajar.
        overrideReduceMotion={ReduceMotion.Never}
        // By default the sheet is a single element for screen readers, which hides its content.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        onAnimate={(_from, to) => setIsClosed(to === -1)}
        onClose={() => setIsClosed(true)}
        onChange={setSnapIndex}
        handleComponent={() => <SheetHandle spaceBelow={theme.spacingS} />}
        backgroundComponent={Background}
        // The screen behind has the same colour: without an edge, its texts would seem to break off.
        backgroundStyle={{
          backgroundColor: theme.colorBase,
          borderRadius: 0,
          borderTopWidth: 1,
          borderColor: theme.color3,
        }}
      >
        <BottomSheetScrollView
          ref={scrollView}
          onScrollBeginDrag={Keyboard.dismiss}
          // As wide as the column to which the screens keep.
          contentContainerStyle={[SCREEN_COLUMN, { paddingHorizontal: theme.spacingS, paddingBottom: theme.spacingM }]}
          testID={testID}
        >
          <View onLayout={({ nativeEvent }) => setMainHeight(nativeEvent.layout.height)}>{mainContent}</View>
          {additionalContent}
        </BottomSheetScrollView>
      </BottomSheet>
    </View>
  );
};
