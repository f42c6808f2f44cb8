import { isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';
import { Alert } from '@/design_system';

import { useAnnouncement } from './useAnnouncement';

interface Props {
  /** Without a message nothing is drawn. */
  message: string | null | undefined;
  testID?: string;
}

/** Why a form was not taken. */
export const FormAlert = ({ message, testID }: Props) => {
  useAnnouncement(message);
  return isMessageNonEmpty(message) ? <Alert type="danger" title={message} testID={testID} /> : null;
};
