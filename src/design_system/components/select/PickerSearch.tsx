import { TextInput, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { operatingSystem } from '@/platform/device/operatingSystem';

import { useTheme } from '../../theme/useTheme';
import { textFieldStyle } from '../field_frame/textFieldStyle';

interface Props {
  value: string;
  onChange: (text: string) => void;
  onFocus?: () => void;
  placeholder?: string;
}

export const PickerSearch = ({ value, onChange, onFocus, placeholder }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const hint = placeholder ?? t('common:select.search-placeholder');
  return (
    <View style={{ padding: 10, borderBottomWidth: 1, borderColor: theme.color3 }}>
      <TextInput
        aria-label={hint}
        value={value}
        onChangeText={onChange}
        placeholder={hint}
        placeholderTextColor={theme.colorTextMuted}
        autoCorrect={false}
        onFocus={onFocus}
        // On a phone, Enter closes the keyboard, which uncovers the options. In a browser the focus would be lost.
        blurOnSubmit={operatingSystem !== 'web'}
        // Not on phones, where the keyboard would hide most of the options at once.
        autoFocus={operatingSystem === 'web'}
        style={[
          textFieldStyle(theme),
          {
            paddingHorizontal: 10,
            paddingVertical: 5,
            borderWidth: 1,
            borderRadius: 8,
            borderColor: theme.color3,
          },
        ]}
      />
    </View>
  );
};
