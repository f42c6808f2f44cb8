import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';
import { useGetSessionUnpaidQuery } from '@/features/active_session/data/SessionEndpoints';
import type { ExplainedStartError } from '@/features/active_session/data/refusals/explainStartError';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

/** Leads to the session that must be paid first. If the refusal doesn't name it, the backend is asked. */
export const UnpaidSessionButton = ({ sessionId }: Pick<ExplainedStartError, 'sessionId'>) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { currentData } = useGetSessionUnpaidQuery(undefined, {
    skip: Boolean(sessionId),
    refetchOnMountOrArgChange: true,
  });
  const unpaidId = sessionId || currentData?.session?.id;
  if (!unpaidId) return null;
  return (
    <Button
      rightIcon={rtlChevronIcon}
      onPress={() => navigation.navigate('SessionSummary', { sessionId: String(unpaidId) })}
    >
      {t('session:start.view-unpaid-session')}
    </Button>
  );
};
