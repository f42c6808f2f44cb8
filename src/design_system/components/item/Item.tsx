import type { ReactNode } from 'react';
import { Pressable, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import type { Theme } from '../../types/Theme';
import { cornerRadii, type CornerFlags } from '../corners/cornerRadii';
import { holdsButtons } from '../pressable/holdsButtons';
import type { TypographyType } from '../typography/TypographyType';
import { ItemTexts, type ItemTextsProps } from './ItemTexts';

type ItemSize = 'S' | 'M' | 'L';

export interface ItemProps
  extends ItemTextsProps, CornerFlags, Omit<PressableProps, 'children' | 'style' | 'onPress' | 'hitSlop'> {
  size?: ItemSize;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const SIZES: Record<
  ItemSize,
  { titleType: TypographyType; minHeight: number; padding: keyof Theme & `spacing${string}` }
> = {
  S: { titleType: 'controlLarge', minHeight: 44, padding: 'spacingXXS' },
  M: { titleType: 'h2', minHeight: 54, padding: 'spacingXXS' },
  L: { titleType: 'h1', minHeight: 64, padding: 'spacingXS' },
};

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
  leftElement,
  rightElement,
  sharpBorder,
  sharpTopLeftBorder,
  sharpTopRightBorder,
  sharpBottomLeftBorder,
  sharpBottomRightBorder,
  style,
  onPress,
  ...row
}: ItemProps) => {
  const { theme } = useTheme();
  const { titleType, minHeight, padding } = SIZES[size];
  const ownStyle: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.spacingXS,
    paddingVertical: theme[padding],
    minHeight,
    backgroundColor: theme.color1,
    ...cornerRadii(theme, {
      sharpBorder,
      sharpTopLeftBorder,
      sharpTopRightBorder,
      sharpBottomLeftBorder,
      sharpBottomRightBorder,
    }),
  };
  const content = (
    <>
      {leftElement ? <View style={{ marginEnd: theme.spacingXS }}>{leftElement}</View> : null}
      <ItemTexts
        {...{ title, titleStyle, titleTestID, titleType, description, descriptionStyle, descriptionTestID }}
        {...{ reverseTitle, hint }}
      />
      {rightElement ? (
        // A button may reach into the row's padding and does not make the row taller.
        <View style={{ marginStart: theme.spacingXS, marginVertical: -theme[padding], justifyContent: 'center' }}>
          {rightElement}
        </View>
      ) : null}
    </>
  );

  if (!onPress) {
    return (
      <View {...row} style={[ownStyle, style]}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      {...holdsButtons}
      {...row}
      onPress={() => onPress()}
      style={({ pressed }) => [ownStyle, style, pressed && { opacity: 0.8 }]}
    >
      {content}
    </Pressable>
  );
};
