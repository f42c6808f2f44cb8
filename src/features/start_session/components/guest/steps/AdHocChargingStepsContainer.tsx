import { View } from 'react-native';

import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { setIsAdHoc, setIsAdHocStepsCompleted } from '@/features/auth/data/state/authenticationSlice';
import { ProgressBar } from '@/shared/progress_bar/ProgressBar';

import { InvoiceContainer } from '../../invoice/InvoiceContainer';
import { AdHocChargingPaymentMethodStep } from './AdHocChargingPaymentMethodStep';
import { AdHocChargingReceiptStep } from './AdHocChargingReceiptStep';
import { AdHocChargingTermsStep } from './AdHocChargingTermsStep';
import { SlideIn } from './SlideIn';
import type { StepProps } from './StepProps';
import { useAdHocChargingSteps } from './useAdHocChargingSteps';

const AdHocChargingInvoiceStep = ({ onNextStep }: StepProps) => <InvoiceContainer isStep onSaved={onNextStep} />;

const STEPS = {
  terms: AdHocChargingTermsStep,
  invoice: AdHocChargingInvoiceStep,
  receipt: AdHocChargingReceiptStep,
  paymentMethod: AdHocChargingPaymentMethodStep,
};

/** Asks a guest for all that a session needs, one step at a time. No step leads back to an earlier one. */
export const AdHocChargingStepsContainer = () => {
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { step, currentStep, numberOfSteps, goOn } = useAdHocChargingSteps();
  const Step = STEPS[step];

  const finish = () => {
    dispatch(setIsAdHoc(true));
    dispatch(setIsAdHocStepsCompleted(true));
    leave();
  };
  return (
    <View style={{ flex: 1, overflow: 'hidden' }}>
      <ProgressBar currentStep={currentStep} totalSteps={numberOfSteps} />
      <SlideIn key={step} isMoving={currentStep > 1}>
        <Step onNextStep={currentStep === numberOfSteps ? finish : goOn} />
      </SlideIn>
    </View>
  );
};
