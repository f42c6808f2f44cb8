import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { Button, Typography, useTheme } from '@/design_system';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useGetSettingPersonalChargingQuery } from '../../data/PersonalChargingEndpoints';
import { PersonalChargingHeader } from '../header/PersonalChargingHeader';
import { PersonalAssetStep } from './PersonalAssetStep';

/** How a first charger is added, in the operator's words where there are any. */
export const PersonalAssetAddStepView = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const language = useAppSelector(selectUserLanguage);
  const { data, isLoading, isError, refetch } = useGetSettingPersonalChargingQuery();
  const offersScan = !useSettings().features?.qrScanner?.shouldRemoveEnterIdManually;
  const texts = data?.onboardingSteps;
  const own = (text: Readonly<Record<string, string | undefined>> | undefined) => text?.[language];
  const appName = thisApp.name;
  const steps = texts?.isStep3Enabled ? ([1, 2, 3] as const) : ([1, 2] as const);

  return (
    <>
      <PersonalChargingHeader showChargerSettings={false} />
      <ScreenContainerScrollView
        showLoading={isLoading}
        errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
        style={{ gap: theme.spacingM }}
      >
        <Typography>{own(texts?.mainText) ?? t('personalAssets:register-info', { appName })}</Typography>
        {steps.map((step) => (
          <PersonalAssetStep
            key={step}
            stepNumber={step}
            title={own(texts?.[`step${step}Title`]) ?? t(`personalAssets:register.${step}.title`)}
          >
            {own(texts?.[`step${step}Description`]) ?? t(`personalAssets:register.${step}.descr`, { appName })}
          </PersonalAssetStep>
        ))}
        <Button
          hidden={!offersScan}
          rightIcon="qr-code"
          testID="personalAssetStepView-scanQR-button"
          onPress={() => navigation.navigate('ScanQR')}
        >
          {t('personalAssets:scan-qr-code-button')}
        </Button>
      </ScreenContainerScrollView>
    </>
  );
};
