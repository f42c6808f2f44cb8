import { View } from 'react-native';

import { isDevOrQaEnvironment } from '@/app/backend/isQAEnvironment';
import { DevEndpointContainer } from '@/app/developer_server/DevEndpointContainer';
import { useErrorDebugMode } from '@/app/error_boundary/useErrorDebugMode';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Typography, useTheme } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { LanguageSwitcher } from '@/shared/language_switcher/LanguageSwitcher';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { InternalAppVersionInput } from './InternalAppVersionInput';
import { NewsRows } from './NewsRows';
import { SettingsTestIds } from './SettingsTestIds';
import { ThemeSwitcher } from './ThemeSwitcher';
import { useShouldShowInAppMessage } from './useShouldShowInAppMessage';

interface Props {
  wantsNews: boolean | undefined;
  onNewsToggle: () => void;
  wantsMessages: boolean;
  onMessagesToggle: () => void;
  isInstaller: boolean;
  onInstallerToggle: () => void;
}

export const SettingsForm = ({
  wantsNews,
  onNewsToggle,
  wantsMessages,
  onMessagesToggle,
  isInstaller,
  onInstallerToggle,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const hasMessages = useShouldShowInAppMessage();
  const errorDebug = useErrorDebugMode();

  return (
    <View style={{ gap: theme.spacingS }}>
      <LanguageSwitcher hasLabel testId={SettingsTestIds.UserSettingsLanguage} style={{ zIndex: 2 }} />
      <ThemeSwitcher style={{ zIndex: 1 }} />
      {isDevOrQaEnvironment && <InternalAppVersionInput />}
      {errorDebug.isAvailable && (
        <SwitchRow
          title={t('settings:error-debug-mode')}
          icon="bug-beetle"
          isOn={errorDebug.isErrorDebugModeEnabled}
          onToggle={errorDebug.toggleErrorDebugMode}
          testID={SettingsTestIds.ErrorDebugModeToggle}
        />
      )}
      <DevEndpointContainer />
      {isSignedIn && <NewsRows isOn={wantsNews} onToggle={onNewsToggle} />}
      {isSignedIn && hasMessages && (
        <View style={{ gap: 2 }}>
          <Typography type="bodySmall" style={{ marginStart: theme.spacingXS }}>
            {t('settings:messages')}
          </Typography>
          <SwitchRow
            title={t('settings:show-charging-wizard-label')}
            icon="book-open"
            isOn={wantsMessages}
            onToggle={onMessagesToggle}
          />
        </View>
      )}
      {isSignedIn && isInstaller && (
        <SwitchRow
          title={t('ble-installer:settings.installer-mode')}
          icon="hard-hat"
          isOn
          onToggle={onInstallerToggle}
        />
      )}
    </View>
  );
};
