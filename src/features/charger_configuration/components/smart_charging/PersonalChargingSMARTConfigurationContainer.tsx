/*
 * Gathers the data that the smart charging editor needs and shows the editor inside a settings
 * page with loading and error states. The charger is picked by id from the list of personal charge
 * points, and the session is queried only when a session id is given. The currency for prices
 * comes from the profile or, failing that, from the charger.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useLayoutEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargerId, SessionId } from '@/backend_client';
import { useGetFullSessionQuery } from '@/features/active_session/data/SessionEndpoints';
import { usePersonalChargePoints } from '@/features/home_charging/data/usePersonalChargePoints';
import { useGetCurrencyQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';
import { useCurrency } from '@/shared/operator_formats/useCurrency';

import { SettingsPage } from '../settings/SettingsPage';
import { SmartChargingEditor } from './SmartChargingEditor';

interface Props {
  personalChargerId: ChargerId;
  /** The running session whose own setting is edited; without one, it is the charger's standing setting. */
  sessionId?: SessionId;
}

export const PersonalChargingSMARTConfigurationContainer = ({ personalChargerId, sessionId }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const title = t(
    sessionId ? 'personalAssets:action-buttons.schedule' : 'personalAssets:configuration.settings.title.smart_charging',
  );
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const chargers = usePersonalChargePoints();
  const personalCharger = chargers.data?.find(({ id }) => id === personalChargerId);
  const session = useGetFullSessionQuery(sessionId ?? skipToken, { refetchOnMountOrArgChange: true });
  // A form takes its values once, so it waits for the present setting and for the currency of its prices.
  const [openedAt] = useState(Date.now);
  // Session data cached before this screen opened doesn't count. Opened at 5000, a result
  // fulfilled at 4000 gives false until the refetch lands at, say, 5300. Without a session id
  // there is nothing to wait for.
  const hasSession = !sessionId || (session.fulfilledTimeStamp ?? 0) >= openedAt;
  const profile = useGetProfileQuery();
  const currencies = useGetCurrencyQuery();
  const profileCurrency = useCurrency(
    profile.data?.balances?.[0]?.currencyId ?? personalCharger?.electricity_cost_currency_id,
  );

  // A failed session request has to end the loading state, because hasSession stays false and the
  // page would otherwise wait forever without offering a retry.
  const isLoading =
    chargers.isLoading || profile.isLoading || currencies.isLoading || (!hasSession && !session.isError);
  // RTK Query throws when refetch is called on a skipped query, hence the check for a session id.
  const retry = () => {
    if (sessionId) void session.refetch();
    void chargers.refetch();
  };
  return (
    <SettingsPage
      showLoading={isLoading}
      errorComponent={{ show: !personalCharger || !hasSession, onErrorRetry: retry }}
    >
      {personalCharger && (
        <SmartChargingEditor
          personalCharger={personalCharger}
          session={session.data}
          profileCurrency={profileCurrency}
        />
      )}
    </SettingsPage>
  );
};
