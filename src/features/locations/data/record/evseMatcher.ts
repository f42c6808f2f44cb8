import type { EvseId, LooseNumber } from '@/backend_client';

interface Evse {
  id: EvseId;
  identifier: string;
  emi3Identifier?: string | null;
}

/** Whether an EVSE has this id. Sessions, codes and routes name it by any of its three ids. */
export const evseMatcher = (evse: Evse | null | undefined, id: LooseNumber | null | undefined): boolean =>
  Boolean(evse && id) &&
  [evse?.identifier, evse?.id, evse?.emi3Identifier].some(
    (own) => String(own ?? '').toLowerCase() === String(id).toLowerCase(),
  );
