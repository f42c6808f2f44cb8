import type { ReactNode } from 'react';
import { Pressable, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { isSecondPress } from '@/platform/second_press/isSecondPress';

import { useTheme } from '../../theme/useTheme';
import { cornerRadii, type CornerFlags } from '../corners/cornerRadii';
import { forFingersOnly } from '../pressable/forFingersOnly';
import { holdsButtons } from '../pressable/holdsButtons';
import { itemStyles, TITLE_TYPES, type ItemSize } from './itemLook';
import { ItemTexts, type ItemTextsProps } from './ItemTexts';

export interface ItemProps
  extends ItemTextsProps, CornerFlags, Omit<PressableProps, 'children' | 'style' | 'onPress' | 'hitSlop'> {
  size?: ItemSize;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** The row has a control that does the same as a press on the row. */
  repeatsItsButton?: boolean;
}

/** One row of a list; with `onPress` the whole row is a button. */
export const Item = ({
  size = 'S',
  title,
  titleStyle,
  titleTestID,
  description,
  descriptionStyle,
  descriptionTestID,
  reverseTitle,
  hint,
  isUnbroken,
  leftElement,
  rightElement,
  sharpBorder,
  sharpTopLeftBorder,
  sharpTopRightBorder,
  sharpBottomLeftBorder,
  sharpBottomRightBorder,
  style,
  onPress,
  repeatsItsButton,
  ...row
}: ItemProps) => {
  const { theme } = useTheme();
  const look = itemStyles(theme);
  const corners = cornerRadii(theme, {
    sharpBorder,
    sharpTopLeftBorder,
    sharpTopRightBorder,
    sharpBottomLeftBorder,
    sharpBottomRightBorder,
  });
  const rowLook = [look[`row${size}`], isUnbroken && look.wrapping];
  const content = (
    <>
      {leftElement ? <View style={look.leftElement}>{leftElement}</View> : null}
      <ItemTexts
        titleType={TITLE_TYPES[size]}
        {...{ title, titleStyle, titleTestID, description, descriptionStyle, descriptionTestID }}
        {...{ reverseTitle, hint, isUnbroken }}
      />
      {rightElement ? (
        <View style={[look[`rightElement${size}`], isUnbroken && look.belowTexts]}>{rightElement}</View>
      ) : null}
    </>
  );

  if (!onPress) {
    return (
      <View {...row} style={[rowLook, corners, style]}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      {...(repeatsItsButton ? forFingersOnly : holdsButtons)}
      {...row}
      onPress={(event) => {
        if (!repeatsItsButton || !isSecondPress(event)) onPress();
      }}
      style={({ pressed }) => [rowLook, corners, style, pressed && look.pressed]}
    >
      {content}
    </Pressable>
  );
};
