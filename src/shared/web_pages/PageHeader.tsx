import { SafeAreaView } from 'react-native-safe-area-context';

import { TopBar, Typography, useTheme } from '@/design_system';

import { BackButton } from '../headers/BackButton';

interface Props {
  /** Shows a cross, not an arrow. */
  closes?: boolean;
  /** Whose page it is, where that may be anybody's. */
  host?: string;
  onPress: () => void;
}

/** Above a web page, which brings its own title: only the way out. */
export const PageHeader = ({ closes = false, host, onPress }: Props) => {
  const { theme } = useTheme();
  return (
    <SafeAreaView edges={['left', 'right', 'top']} style={{ backgroundColor: theme.colorBase }}>
      <TopBar
        leftElement={<BackButton icon={closes ? 'x' : undefined} onPress={onPress} />}
        mainElement={host && <Typography type="bodySmall">{host}</Typography>}
      />
    </SafeAreaView>
  );
};
