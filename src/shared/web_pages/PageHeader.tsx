import { SafeAreaView } from 'react-native-safe-area-context';

import { TopBar, useTheme } from '@/design_system';

import { BackButton } from '../headers/BackButton';

interface Props {
  /** Shows a cross, not an arrow. */
  closes?: boolean;
  onPress: () => void;
}

/** Above a web page, which brings its own title: only the way out. */
export const PageHeader = ({ closes = false, onPress }: Props) => {
  const { theme } = useTheme();
  return (
    <SafeAreaView edges={['left', 'right', 'top']} style={{ backgroundColor: theme.colorBase }}>
      <TopBar leftElement={<BackButton icon={closes ? 'x' : undefined} onPress={onPress} />} />
    </SafeAreaView>
  );
};
