import { useTranslation } from '@/app/localisation/useTranslation';
import type { ScreenName } from '@/app/routes/ScreenName';
import { Typography } from '@/design_system';
import { MenuHeader } from '@/shared/headers/MenuHeader';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { titleOf } from './titleOf';

/** Their own headers will hold the way to the menu. */
const WITH_MENU: ReadonlySet<ScreenName> = new Set<ScreenName>([
  'PublicCharging',
  'PersonalCharging',
  'BLEInstaller',
  'Help',
]);

/** Stands in for a screen that the app doesn't have yet. */
export const PlaceholderScreen = ({ name }: { name: ScreenName }) => {
  const { t } = useTranslation();
  const title = titleOf(name, t) ?? name;
  return (
    <>
      {WITH_MENU.has(name) && <MenuHeader options={{ title }} route={{ name }} />}
      <ScreenContainerView style={{ alignItems: 'center', justifyContent: 'center' }}>
        <Typography type="h1" textAlign="center">
          {title}
        </Typography>
      </ScreenContainerView>
    </>
  );
};
