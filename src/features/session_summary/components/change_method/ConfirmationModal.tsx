import { useTranslation } from '@/app/localisation/useTranslation';
import { type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

const TEXTS = 'session:summary.change-payment-method-confirm';

interface Props {
  /** `undefined` for the balance. */
  paymentMethod: PaymentMethod | undefined;
  /** The method's name, in quotation marks. */
  methodName: string;
  errorMessage: string | undefined;
  isLoading: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

const questionFor = (method: PaymentMethod | undefined) => {
  if (!method) return 'change-to-balance-message';
  return method.methodType === PaymentMethodTypeEnum.Card ? 'change-to-card-message' : 'title';
};

export const ConfirmationModal = ({ paymentMethod, methodName, errorMessage, ...modal }: Props) => {
  const { t } = useTranslation();
  const look = errorMessage
    ? ({ type: 'danger', title: errorMessage, confirmLabel: t(`${TEXTS}.retry-button`) } as const)
    : {
        title: t(`${TEXTS}.name`, { methodName }),
        text: t(`${TEXTS}.${questionFor(paymentMethod)}`),
        confirmLabel: t(`${TEXTS}.confirm-button`),
      };
  return (
    <ConfirmModal
      isVisible
      isCancelDisabled={modal.isLoading}
      cancelLabel={t(`${TEXTS}.cancel-button`)}
      {...look}
      {...modal}
    />
  );
};
