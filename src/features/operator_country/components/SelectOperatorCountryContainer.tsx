import { CommonActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import type { CountryCode } from '@/backend_client';
import { Alert, Button, Icon, SCREEN_COLUMN, SpacingComponent, Typography, useTheme } from '@/design_system';
import { getInitialRouteName } from '@/features/auth/data/login/getInitialRouteName';
import { useLoginType } from '@/features/auth/data/login/useLoginType';
import { selectSsoDetails } from '@/features/auth/data/state/authenticationSlice';
import { isTablet } from '@/platform/device/operatingSystem';
import { LanguageSwitcher } from '@/shared/language_switcher/LanguageSwitcher';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { useOperatorSetupQuery } from '../data/OperatorSetupEndpoints';
import { selectBootstrapState } from '../data/state/bootstrapSlice';
import { selectOperatorCountry } from '../data/state/operatorSetupSlice';
import { useOperatorSetupActions } from '../data/useOperatorSetupActions';
import { SelectOperatorCountryForm } from './SelectOperatorCountryForm';
import { SelectOperatorCountryTestIds } from './SelectOperatorCountryTestIds';
import { LIST_SHARE, useScrollHint } from './useScrollHint';

export const SelectOperatorCountryContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAuthNavigation();
  const { selectOperatorCountry: keepCountry } = useOperatorSetupActions();
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { isFetching } = useOperatorSetupQuery();
  const { isBootstrapping, isBootstrapped } = useAppSelector(selectBootstrapState);
  const ssoProviderType = useAppSelector(selectSsoDetails)?.type;
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const [chosen, setChosen] = useState<CountryCode>();
  const hint = useScrollHint();

  // A user who comes back from the next screen is to choose anew, and not to read of a failure.
  useFocusCallbacks({ onBlur: () => setChosen(undefined) });

  const choose = (country: CountryCode) => {
    setChosen(country);
    keepCountry(country);
  };

  const wayIn = getInitialRouteName({ loginType, ssoProviderType, createdAtLoginLink, lifetimeInMinutes });
  // `isBootstrapped` stays true when the country is reset, so this needs the country too.
  const hasArrived = operatorCountry !== undefined && isBootstrapped && !isBootstrapping;
  const isInView = useIsFocused();
  const goOn = useEffectEvent(() => {
    // `wayIn` may change later, such as when a login link expires. That must not take the user off another screen.
    if (hasArrived && isInView) navigation.dispatch(CommonActions.navigate(wayIn));
  });
  useEffect(() => goOn(), [hasArrived, wayIn]);
  const hasFailed = chosen !== undefined && !isBootstrapping && !isBootstrapped;

  return (
    <View style={[SCREEN_COLUMN, { flex: 1, padding: theme.spacingS }]}>
      <View style={{ alignItems: 'flex-end', zIndex: 1 }}>
        <LanguageSwitcher style={{ width: 150 }} testId={SelectOperatorCountryTestIds.LanguageSwitcher} />
      </View>
      <View
        style={
          isTablet
            ? { flex: 1, alignItems: 'center', justifyContent: 'center', marginTop: theme.spacingL }
            : { height: `${LIST_SHARE * 100}%`, marginTop: 'auto' }
        }
      >
        <Typography type="h1" heading={1} bold testID={SelectOperatorCountryTestIds.Title}>
          {t('message:select-operator-country.title')}
        </Typography>
        <SpacingComponent size="S" />
        {hasFailed && (
          <Alert
            style={{ marginBottom: theme.spacingS }}
            type="danger"
            title={t('generic-errors:title')}
            message={t('generic-errors:message')}
          >
            <Button type="secondary" size="M" onPress={() => choose(chosen)}>
              {t('message:retry')}
            </Button>
          </Alert>
        )}
        <SelectOperatorCountryForm
          onSubmit={choose}
          onScroll={hint.onScroll}
          onContentSizeChange={hint.onContentSizeChange}
        />
        {(isFetching || isBootstrapping) && <LoadingOverlay />}
      </View>
      <Animated.View aria-hidden={!hint.isShown} style={[{ alignItems: 'center' }, hint.style]}>
        <Typography type="bodySmall" bold testID={SelectOperatorCountryTestIds.ScrollForMore}>
          {t('common:scroll-for-more')}
        </Typography>
        <Icon icon="caret-down" size="XS" />
      </Animated.View>
    </View>
  );
};
