import * as Clipboard from 'expo-clipboard';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { operatingSystem } from '@/platform/device/operatingSystem';

import { ButtonIcon } from '../../components/button_icon/ButtonIcon';
import { useTheme } from '../../theme/useTheme';

interface Props {
  children: string;
  style?: StyleProp<ViewStyle>;
}

const MONOSPACED = operatingSystem === 'ios' ? 'Menlo' : 'monospace';

/** Source code, which stays left to right in every language, and breaks anywhere rather than shrink. */
export const CodeSnippet = ({ children, style }: Props) => {
  const { theme } = useTheme();
  return (
    <View
      style={[
        { marginBottom: theme.spacingL, padding: theme.spacingS, backgroundColor: '#2B2D30' },
        { borderRadius: theme.roundnessBorderRadius },
        style,
      ]}
    >
      <Text
        maxFontSizeMultiplier={theme.maxFontSizeScale}
        style={{
          color: '#fff',
          fontFamily: MONOSPACED,
          fontSize: theme.fonts.fontsBodySmallFontSize,
          writingDirection: 'ltr',
          textAlign: 'left',
          // Keeps the lines clear of the button.
          paddingRight: 24,
        }}
      >
        {children}
      </Text>
      <ButtonIcon
        icon="copy"
        accessibilityLabel="Copy"
        onPress={() => void Clipboard.setStringAsync(children)}
        style={{ position: 'absolute', right: 6, top: 6, zIndex: 2 }}
      />
    </View>
  );
};
