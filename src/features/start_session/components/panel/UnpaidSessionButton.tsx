import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';
import type { ExplainedStartError } from '@/features/active_session/data/refusals/explainStartError';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

export const UnpaidSessionButton = ({ sessionId }: Pick<ExplainedStartError, 'sessionId'>) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const open = () => sessionId && navigation.navigate('SessionSummary', { sessionId: String(sessionId) });
  return (
    <Button rightIcon={rtlChevronIcon} onPress={open}>
      {t('session:start.view-unpaid-session')}
    </Button>
  );
};
