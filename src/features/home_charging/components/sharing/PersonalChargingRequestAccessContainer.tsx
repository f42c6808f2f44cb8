/*
 * Sends the request for access on arrival from an owner's link, and shows the wait, the refusal or
 * the confirmation. It needs the operator's setting and the user's id first. A failure to load the
 * profile and a failed request end in the same error view, so the user is never left waiting for a
 * request that can't be sent.
 */
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import type { LooseNumber } from '@/backend_client';
import { Button, Typography, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useOnArrival } from '@/shared/screen_container/useOnArrival';

import { useCreatePersonalChargePointShareRequestShareMutation } from '../../data/PersonalChargingEndpoints';
import { getCreateRequestShareError } from '../../data/sharing/shareRules';
import { toCreateRequestShareError } from '../../data/toCreateRequestShareError';

interface Props {
  code: string;
  /** When the owner showed the link, in Unix seconds. */
  timestamp: LooseNumber;
}

/** Asks a charger's owner for access, as soon as the user's profile is known. */
export const PersonalChargingRequestAccessContainer = ({ code, timestamp }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const profile = useGetProfileQuery();
  const userId = profile.currentData?.id;
  const isEnabled = Boolean(useSettings().features?.personalCharging?.isEnabled);
  const [request, { isSuccess, isLoading, error }] = useCreatePersonalChargePointShareRequestShareMutation();
  // The second argument holds the request back until charging at home is enabled, the id is known
  // and no other request is running. The check inside the callback repeats one of these for
  // TypeScript, which can't carry the narrowing of userId from one argument to the other.
  useOnArrival(
    () => userId !== undefined && void request({ sharingCode: code, timestamp, userId }),
    isEnabled && userId !== undefined && !isLoading,
  );

  // Without an id no request can have been sent, so the error of the profile is the one that
  // matters. Once the id is there, that of the request counts.
  const failure = userId === undefined ? profile.error : error;
  const refusal = getCreateRequestShareError(failure && toCreateRequestShareError(failure), t);
  // The wait also covers the time before the request is sent, so the confirmation doesn't flash up
  // early. Where charging at home is disabled no request will ever go out, so the error shows at
  // once, without a message of its own.
  return (
    <SafeAreaView style={{ flex: 1 }}>
      <ScreenContainerView
        showLoading={isEnabled && !isSuccess && !refusal}
        errorComponent={{ show: !isEnabled || Boolean(refusal), message: refusal?.errorMessage }}
      >
        <View style={{ flex: 1, justifyContent: 'center', gap: theme.spacingS }}>
          <Typography type="h1" textAlign="center">
            {t('personalAssets:sharing.request-access.subtitle')}
          </Typography>
          <Typography textAlign="center">{t('personalAssets:sharing.request-access.message')}</Typography>
        </View>
        <Button onPress={() => navigateTo('PublicChargingDrawer')}>
          {t('personalAssets:sharing.request-access.button')}
        </Button>
      </ScreenContainerView>
    </SafeAreaView>
  );
};
