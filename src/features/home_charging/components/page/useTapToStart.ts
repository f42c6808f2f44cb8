import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import type { PersonalChargePointEvse } from '@/backend_client';
import { useToast } from '@/design_system';
import { useStartSessionErrors } from '@/features/active_session/data/refusals/useSessionErrors';
import { toSessionStartError } from '@/features/active_session/data/sessionErrors';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { isStartAwaited } from '../../data/homeChargerRules';
import { lookBeforeHomeStart } from '../../data/lookBeforeHomeStart';
import { getStartSessionSmartChargingPayload } from '../../data/page/statusTile';
import { useStartPersonalSessionMutation } from '../../data/PersonalChargingEndpoints';
import { useHomePriceLines } from './useHomePriceLines';

/** Starts a home session, and waits for it for as long as it may still come. */
export const useTapToStart = (evse: PersonalChargePointEvse | undefined) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast, showWarningToast } = useToast();
  const linesOf = useHomePriceLines();
  const oneAtATime = useOneAtATime();
  const [isLooking, setLooking] = useState(false);
  const [request, { isLoading, error }] = useStartPersonalSessionMutation();
  const refusal = error && toSessionStartError(error);
  // Of no answer at all it would say that the payment method is to blame.
  const explained = useStartSessionErrors(refusal?.status ? refusal : undefined);

  const tell = useEffectEvent(() => showErrorToast(explained?.errorMessage ?? t('common:generic-error.message')));
  useEffect(() => {
    if (error) tell();
  }, [error]);

  /** False when the user has to decide anew. Where nobody tells of another price, the backend decides. */
  const isPriceAsSeen = async (offer: PersonalChargePointEvse): Promise<boolean> => {
    setLooking(true);
    const verdict = await dispatch(lookBeforeHomeStart(offer, linesOf));
    setLooking(false);
    if (typeof verdict === 'string') return verdict !== 'left';
    // The table may be out of view.
    showWarningToast([t('personal-charging:pricing.title'), ...verdict.news].join('\n'));
    return false;
  };

  // Its tariff may have gone during the look.
  const begin = useStableCallback(({ id }: PersonalChargePointEvse) =>
    request({ evseId: id, smartCharging: getStartSessionSmartChargingPayload(evse?.tariff?.type) }),
  );

  return {
    start: () =>
      evse &&
      void oneAtATime(async () => {
        if (await isPriceAsSeen(evse)) await begin(evse);
      }),
    isStarting: isLooking || isLoading || isStartAwaited(evse),
  };
};
