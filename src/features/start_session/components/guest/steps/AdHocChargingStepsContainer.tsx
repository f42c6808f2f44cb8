import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions, View } from 'react-native';

import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { ReceiptIssuePeriodEnum } from '@/backend_client';
import { useGetInvoiceDetailsQuery, useGetPaymentSettingsQuery } from '@/features/account/data';
import { setIsAdHoc, setIsAdHocStepsCompleted } from '@/features/auth/data';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { ProgressBar } from '@/shared/progress_bar/ProgressBar';

import { InvoicePage } from '../../invoice/InvoicePage';
import { AdHocChargingPaymentMethodStep } from './AdHocChargingPaymentMethodStep';
import { AdHocChargingReceiptStep } from './AdHocChargingReceiptStep';
import { AdHocChargingTermsStep } from './AdHocChargingTermsStep';
import type { StepProps } from './StepProps';

const STEPS = {
  terms: AdHocChargingTermsStep,
  invoice: ({ onNextStep }: StepProps) => <InvoicePage onSaved={onNextStep} />,
  receipt: AdHocChargingReceiptStep,
  paymentMethod: AdHocChargingPaymentMethodStep,
};
const ORDER = ['terms', 'invoice', 'receipt', 'paymentMethod'] as const;

const SlideIn = ({ isMoving, children }: { isMoving: boolean; children: ReactNode }) => {
  const { width } = useWindowDimensions();
  const [away] = useState(() => new Animated.Value(isMoving ? 1 : 0));
  useEffect(() => {
    const slide = Animated.timing(away, {
      toValue: 0,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [away]);
  const translateX = away.interpolate({ inputRange: [0, 1], outputRange: [0, isRTLEnabled() ? -width : width] });
  return <Animated.View style={{ flex: 1, transform: [{ translateX }] }}>{children}</Animated.View>;
};

/** What a guest must give before a session, one step at a time. No step leads back. */
export const AdHocChargingStepsContainer = () => {
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { data: invoice } = useGetInvoiceDetailsQuery();
  const [needsInvoice] = useState(Boolean(invoice?.fields && invoice.detailsRequired));
  const { data: settings } = useGetPaymentSettingsQuery(useOperatorStatus().operatorCountry);
  const [reached, setReached] = useState(0);

  const isLeftOut = {
    terms: false,
    invoice: !needsInvoice,
    receipt: settings?.receiptIssuePeriod !== ReceiptIssuePeriodEnum.Each,
    paymentMethod: false,
  };
  const steps = ORDER.filter((name) => !isLeftOut[name]);
  const step = steps.find((name) => ORDER.indexOf(name) >= reached) ?? 'paymentMethod';
  const Step = STEPS[step];

  const onNextStep = () => {
    if (step !== 'paymentMethod') return setReached(ORDER.indexOf(step) + 1);
    dispatch(setIsAdHoc(true));
    dispatch(setIsAdHocStepsCompleted(true));
    leave();
  };
  return (
    <View style={{ flex: 1, overflow: 'hidden' }}>
      <ProgressBar currentStep={steps.indexOf(step) + 1} totalSteps={steps.length} />
      <SlideIn key={step} isMoving={reached > 0}>
        <Step onNextStep={onNextStep} />
      </SlideIn>
    </View>
  );
};
