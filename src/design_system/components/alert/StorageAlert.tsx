import { Alert, type AlertProps } from './Alert';
import { AlertStorage } from './AlertStorage';

interface Props extends AlertProps {
  /** Names the alert on this device. */
  storageId: string;
}

/** An alert that, once closed, never comes back on this device. */
export const StorageAlert = ({ storageId, onClose, ...alert }: Props) => {
  if (AlertStorage.isAlertDismissed(storageId)) return null;
  const close = () => {
    onClose?.();
    AlertStorage.dismissAlert(storageId);
  };
  return <Alert {...alert} onClose={close} />;
};
