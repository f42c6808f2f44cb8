import { use } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { DialogWords } from './DialogWords';

interface Props {
  /** One paragraph each. */
  children: string | string[];
  /** For a dialog without a heading: this text is then its name. */
  isTitle?: boolean;
}

/** What a dialog asks or says. A screen reader reads it after the name. */
export const DialogText = ({ children, isTitle = false }: Props) => {
  const { theme } = useTheme();
  const { titleId, textId } = use(DialogWords);
  return (
    <View id={isTitle ? titleId : textId} style={{ gap: theme.spacingS }}>
      {[children].flat().map((text, place) => (
        <Typography key={place} textAlign="center">
          {text}
        </Typography>
      ))}
    </View>
  );
};
