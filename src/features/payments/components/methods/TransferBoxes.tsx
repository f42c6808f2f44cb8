/*
 * Offers a box for each kind of bank transfer that the processor in the payment settings supports,
 * PSE and SEPA. Pressing one reports a choice that carries only its own flag, so the two are never
 * set together. The component keeps no state: what is checked comes in through chosen.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { SelectBox } from '@/design_system';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import type { PaymentMethodChoice } from '../../data/paymentSlice';
import { supportsBankTransferType } from '../../data/processor/processorRules';
import { SepaLogo } from '../pictures/logos';

interface Props {
  /**
   * With null neither box is checked.
   */
  chosen: Pick<PaymentMethodChoice, 'isPse' | 'isSepaNonTokenized'> | null;
  /**
   * Hides the SEPA box even if the processor supports it; PSE isn't affected.
   */
  skipSepa?: boolean;
  onChoose: (choice: PaymentMethodChoice) => void;
}

/** The bank transfers that the operator's processor offers without a saved method. */
export const TransferBoxes = ({ chosen, skipSepa, onChoose }: Props) => {
  const { t } = useTranslation();
  const processor = usePaymentMethods().paymentSettings?.paymentProcessor;
  return (
    <>
      {supportsBankTransferType(processor, 'pse') && (
        <SelectBox
          icon="bank"
          title={t('addPaymentMethod:bankTransfer')}
          checked={chosen?.isPse}
          onPress={() => onChoose({ isPse: true })}
        />
      )}
      {supportsBankTransferType(processor, 'sepa') && !skipSepa && (
        <SelectBox
          externalSVG={<SepaLogo />}
          title={t('addPaymentMethod:sepaPayNow')}
          checked={chosen?.isSepaNonTokenized}
          onPress={() => onChoose({ isSepaNonTokenized: true })}
        />
      )}
    </>
  );
};
