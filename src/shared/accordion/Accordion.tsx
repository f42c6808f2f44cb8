/*
 * Draws a header and, below it, content in a wrapper whose height is animated. `useAccordion`
 * holds the state, and a press, the screen's focus and `isSelected` all change it through
 * `setOpen`. The content lies in an absolutely placed view inside the wrapper, so it can be
 * measured at full height while the wrapper is still at zero. Either kind of header gets the same
 * `progress` and can move in step with the panel.
 */
import { type ReactNode, useEffect } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { Typography, useTheme } from '@/design_system';

import { ChevronIcon } from '../chevron/ChevronIcon';
import { useFocusCallbacks } from '../screen_container/useFocusCallbacks';
import { useAccordion } from './useAccordion';

interface Props {
  title?: string;
  /** In place of the header with the title; `progress` goes from 0, closed, to 1, open. */
  renderCustomHeader?: (header: { onPress: () => void; progress: SharedValue<number>; isOpen: boolean }) => ReactNode;
  /** For a list where one entry is chosen: the chosen panel opens when the screen comes into view, the others close. */
  isSelected?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A panel that opens below its header. */
export const Accordion = ({ title, renderCustomHeader, isSelected, children, style }: Props) => {
  const { theme } = useTheme();
  const { isOpen, isContentDrawn, setOpen, progress, wrapperStyle, onContentLayout } = useAccordion();
  const toggle = () => setOpen(!isOpen);

  // Only true opens the panel; false and undefined leave it alone here.
  useFocusCallbacks({ onFocus: () => isSelected && setOpen(true) });
  useEffect(() => {
    // Undefined must not close anything: such a panel belongs to no list and stays as the user
    // left it. With false, a panel opened by a press closes again unless it also becomes the
    // chosen one.
    if (isSelected === false && isOpen) setOpen(false);
  }, [isSelected, isOpen, setOpen]);

  // Comes after the hooks, which have to run in the same order at every render.
  if (!title && !renderCustomHeader) return null;
  return (
    <View
      style={[
        {
          overflow: 'hidden',
          backgroundColor: theme.color1,
          borderRadius: theme.roundnessBorderRadius,
          marginBottom: renderCustomHeader ? 0 : theme.spacingS,
        },
        style,
      ]}
    >
      {renderCustomHeader ? (
        renderCustomHeader({ onPress: toggle, progress, isOpen })
      ) : (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          onPress={toggle}
          style={{
            minHeight: 44,
            padding: 8,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
          }}
        >
          <Typography bold style={{ flexShrink: 1 }}>
            {title}
          </Typography>
          <ChevronIcon progress={progress} />
        </Pressable>
      )}
      {children && isContentDrawn ? (
        <Animated.View style={wrapperStyle}>
          <View onLayout={onContentLayout} style={{ position: 'absolute', top: 0, width: '100%' }}>
            {children}
          </View>
        </Animated.View>
      ) : null}
    </View>
  );
};
