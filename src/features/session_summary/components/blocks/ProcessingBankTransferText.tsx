import { useTranslation } from '@/app/localisation/useTranslation';
import { BankTransferTypeEnum, type ChargingSession } from '@/backend_client';
import { Alert } from '@/design_system';

export const ProcessingBankTransferText = ({ bankTransferType }: Pick<ChargingSession, 'bankTransferType'>) => {
  const { t } = useTranslation();
  const isPse = bankTransferType === BankTransferTypeEnum.Pse;
  return (
    <Alert title={t(isPse ? 'session:summary.processing-bank-transfer' : 'session:summary.processing-sepa-transfer')} />
  );
};
