import { SafeAreaView } from 'react-native-safe-area-context';

import { TopBar, Typography, useTheme } from '@/design_system';

import { BackButton } from '../headers/BackButton';

interface Props {
  /** Shows a cross, not an arrow. */
  closes?: boolean;
  /** The page's host, where the page may be anybody's. */
  host?: string;
  onPress: () => void;
}

/** Stands above a web page, which brings its own title: it only has the way out. */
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
