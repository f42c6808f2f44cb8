import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { DialogWords } from './DialogWords';

interface Props {
  /** One paragraph each. */
  children: string | string[];
  /** For a dialog without a heading: this text is then its name. */
  isTitle?: boolean;
}

/** What a dialog asks or says. A browser's screen reader reads it after the name, a phone's is told as it opens. */
export const DialogText = ({ children, isTitle = false }: Props) => {
  const { theme } = useTheme();
  const { titleId, textId } = use(DialogWords);
  const tell = useEffectEvent(() => {
    // The same words amid a page have no id.
    if (textId) AccessibilityInfo.announceForAccessibility([children].flat().join('\n'));
  });
  // Only once: when the text changes after a press, a toast tells what came of it.
  useEffect(() => {
    // A summary that reads its session again at each return closes its question, and opens it anew.
    const hasCome = setTimeout(() => tell(), 300);
    return () => clearTimeout(hasCome);
  }, []);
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
