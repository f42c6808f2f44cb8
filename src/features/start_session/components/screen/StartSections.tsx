import { type RefObject, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import type { SessionStatusEnum } from '@/backend_client';
import { Alert } from '@/design_system';
import { useChargingSession } from '@/features/active_session/components/control/useChargingSession';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { EVSE } from '@/features/locations/components/evse/EVSE';
import { useTakesSavedMethodsOnly } from '@/features/locations/components/evse/useTakesSavedMethodsOnly';
import { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { bringIntoView } from '@/shared/scrolling/bringIntoView';

import { costsMoney } from '../../data/screen/startRules';
import { OptimizedDynamicOffPeak } from '../off_peak/OptimizedDynamicOffPeak';
import { useOptimizedOffPeak } from '../off_peak/useOptimizedOffPeak';
import { ChargingSessionButtonsContainer } from '../panel/ChargingSessionButtonsContainer';
import type { Charger } from './Charger';
import { FavoriteEvseButton } from './FavoriteEvseButton';
import { PaymentSection } from './PaymentSection';
import { PriceSection } from './PriceSection';
import { SignedOutSection } from './SignedOutSection';
import { WebAppButton } from './WebAppButton';

const OVER: readonly (SessionStatusEnum | undefined)[] = [undefined, 'failed', 'finished', 'expired', 'unknown'];

interface Props extends Charger {
  scrollView: RefObject<ScrollView | null>;
  onShowTariffInfo: () => void;
  onShowPriceDetails?: () => void;
}

/** The start screen below its title. All sections share one session control. */
export const StartSections = ({ scrollView, onShowTariffInfo, onShowPriceDetails, ...charger }: Props) => {
  const { t } = useTranslation();
  const { locationId, evse, tariff } = charger;
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const choice = {
    evseId: evse.id,
    corporateId: evse.corporateBillingAsDefaultPaymentMethod,
    isCrossOperator: useTakesSavedMethodsOnly(evse),
  };
  const control = useChargingSession({ evseId: evse.id, locationId });
  const method = useSessionPaymentMethod(choice);
  const offPeak = useOptimizedOffPeak(charger);
  const isMine = isSignedIn && evse.managedByOperator;

  const navigation = useAppNavigation();
  const methodRow = useRef<View>(null);
  const changeMethod = () =>
    navigation.navigate('PaymentSessionMethods', { ...choice, presentationMode: 'containedModal' });

  return (
    <>
      <EVSE evse={evse} />
      {isSignedIn && <FavoriteEvseButton locationId={locationId} evseId={evse.id} />}
      {evse.midMeterCertificationEndYear ? (
        <Alert
          type="info"
          title={`${t('session:start.mid-meter-certification-end-year')} ${evse.midMeterCertificationEndYear}`}
        />
      ) : null}
      {tariff && (
        <PriceSection
          evseId={evse.id}
          tariff={tariff}
          onShowInfo={onShowTariffInfo}
          onShowDetails={onShowPriceDetails}
        />
      )}
      {isMine && costsMoney(charger) && (
        <PaymentSection
          isCrossOperator={choice.isCrossOperator}
          method={method}
          rowRef={methodRow}
          onChange={changeMethod}
          mayChange={OVER.includes(control.activeSession?.status) && !control.isLoadingStartSession}
        />
      )}
      {isSignedIn && offPeak && <OptimizedDynamicOffPeak offPeak={offPeak} />}
      {!isSignedIn && <SignedOutSection {...charger} />}
      {!evse.managedByOperator && evse.operatedBy ? <Alert type="warning" title={evse.operatedBy} /> : null}
      {isMine && (
        <ChargingSessionButtonsContainer
          {...charger}
          {...{ control, method, offPeak }}
          onChangeMethod={changeMethod}
          onShowMethod={() => bringIntoView(scrollView, methodRow.current)}
        />
      )}
      <WebAppButton locationId={locationId} evseId={evse.id} />
    </>
  );
};
