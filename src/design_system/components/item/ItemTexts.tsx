import { View, type StyleProp, type TextStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import type { TypographyType } from '../typography/TypographyType';
import { itemStyles } from './itemLook';

export interface ItemTextsProps {
  /** A list of titles gives one line for each. */
  title?: string | readonly string[];
  titleStyle?: StyleProp<TextStyle>;
  titleTestID?: string;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionTestID?: string;
  /** Puts the title above the description. */
  reverseTitle?: boolean;
  hint?: string;
  /** For amounts: where a short text has no room beside the right element, that element goes below it. */
  isUnbroken?: boolean;
}

interface Props extends ItemTextsProps {
  titleType: TypographyType;
}

export const ItemTexts = ({
  title,
  titleStyle,
  titleTestID,
  titleType,
  description,
  descriptionStyle,
  descriptionTestID,
  reverseTitle,
  hint,
  isUnbroken,
}: Props) => {
  const look = itemStyles(useTheme().theme);
  const lines = [title ?? []].flat();
  const titles = lines.map(
    (line, index) =>
      line !== '' && (
        <Typography key={index} type={titleType} style={titleStyle} testID={titleTestID}>
          {line}
        </Typography>
      ),
  );

  return (
    <View style={isUnbroken ? look.unbrokenTexts : look.texts}>
      {hint ? (
        <Typography type="bodySmall" style={look.hint}>
          {hint}
        </Typography>
      ) : null}
      {reverseTitle && titles}
      {description ? (
        <Typography
          type="bodySmall"
          style={[titles.some(Boolean) && look.descriptionWithTitle, descriptionStyle]}
          testID={descriptionTestID}
        >
          {description}
        </Typography>
      ) : null}
      {!reverseTitle && titles}
    </View>
  );
};
