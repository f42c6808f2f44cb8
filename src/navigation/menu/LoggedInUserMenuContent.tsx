import { isDevOrQaEnvironment } from '@/app/backend/isQAEnvironment';
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { ItemsGroup, SpacingComponent, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { MenuRow } from './MenuRow';
import { menuSections } from './menuSections';
import { useOpenTerms } from './useOpenTerms';
import { UserSummary } from './UserSummary';

export const LoggedInUserMenuContent = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sections = menuSections(useSettings().features, useOpenTerms());
  return (
    <>
      <UserSummary />
      <SpacingComponent size="S" />
      <ItemsGroup rowGap={theme.spacingXXS}>
        {sections.map(({ title, open, ...row }) => (
          <MenuRow key={title} {...row} title={t(title)} onPress={open} />
        ))}
        {isDevOrQaEnvironment && (
          <MenuRow glyph="code" title="Design system" onPress={() => navigateTo('PlayGround')} />
        )}
      </ItemsGroup>
    </>
  );
};
