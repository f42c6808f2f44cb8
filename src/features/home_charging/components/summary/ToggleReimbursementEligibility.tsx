import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { useToast } from '@/design_system';
import { useToggleReimbursementMutation } from '@/features/active_session/data/SessionEndpoints';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

export const ToggleReimbursementEligibility = ({ session }: { session: ChargingSession }) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [request, { isLoading }] = useToggleReimbursementMutation();
  const toggle = async () => {
    if ((await request(session.id)).error) showErrorToast(t('common:generic-error.message'));
  };
  return (
    <SwitchRow
      reverseTitle
      title={t('personal-charging:session-summary.mark-as-personal.title')}
      description={t('personal-charging:session-summary.mark-as-personal.description')}
      isOn={!session.reimbursementEligibility}
      disabled={isLoading}
      onToggle={toggle}
    />
  );
};
