import { useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger, type EvseId, type LocationId } from '@/backend_client';
import { Button } from '@/design_system';
import { selectDefaultLanguage, selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

const MOMENT = EmbeddedWebAppTrigger.OnEvseCustomButton;

/** The button of the operator's own web app, if there is one for this user. */
export const WebAppButton = (place: { locationId: LocationId; evseId: EvseId }) => {
  const { shouldTrigger, trigger, isLoading, getAppsWithTriggerTypeOf } = useEmbeddedWebApp();
  const userGroups = useProfileStatuses().profile?.userGroupIds;
  const language = useAppSelector(selectUserLanguage);
  const defaultLanguage = useAppSelector(selectDefaultLanguage);
  const labels: Readonly<Record<string, string | undefined>> =
    getAppsWithTriggerTypeOf(MOMENT, { userGroups })?.buttonLabel ?? {};
  const label = labels[language] ?? labels[defaultLanguage];
  if (!label || !shouldTrigger(MOMENT, { userGroups })) return null;
  return (
    <Button
      type="text"
      isLoading={isLoading}
      style={{ alignSelf: 'center' }}
      onPress={() => trigger(MOMENT, { userGroups, ...place })}
    >
      {label}
    </Button>
  );
};
