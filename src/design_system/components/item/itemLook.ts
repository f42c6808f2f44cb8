import type { ViewStyle } from 'react-native';

import { themedStyles } from '../../theme/themedStyles';

export type ItemSize = 'S' | 'M' | 'L';

export const TITLE_TYPES = { S: 'controlLarge', M: 'h2', L: 'h1' } as const satisfies Record<ItemSize, string>;

export const itemStyles = themedStyles((theme) => {
  const padding = { S: theme.spacingXXS, M: theme.spacingXXS, L: theme.spacingXS };
  const row = (size: ItemSize, minHeight: number): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.spacingXS,
    paddingVertical: padding[size],
    minHeight,
    backgroundColor: theme.color1,
  });
  // A button may reach into the row's padding and does not make the row taller.
  const rightElement = (size: ItemSize): ViewStyle => ({
    marginStart: theme.spacingXS,
    marginVertical: -padding[size],
    justifyContent: 'center',
  });
  return {
    rowS: row('S', 44),
    rowM: row('M', 54),
    rowL: row('L', 64),
    leftElement: { marginEnd: theme.spacingXS },
    texts: { flex: 1, justifyContent: 'center' },
    unbrokenTexts: { flexGrow: 1, justifyContent: 'center' },
    wrapping: { flexWrap: 'wrap', alignContent: 'center', rowGap: theme.spacingXS },
    belowTexts: { marginStart: 'auto', marginVertical: 0, paddingStart: theme.spacingXS },
    hint: { marginBottom: theme.spacingXS },
    descriptionWithTitle: { marginTop: 2 },
    rightElementS: rightElement('S'),
    rightElementM: rightElement('M'),
    rightElementL: rightElement('L'),
    pressed: { opacity: 0.8 },
  };
});
