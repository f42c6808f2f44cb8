import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useLastingWork } from '@/app/state/useLastingWork';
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

/** Starts a home session. `isStarting` stays true for as long as the session may still begin. */
export const useTapToStart = (evse: PersonalChargePointEvse | undefined) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast, showWarningToast } = useToast();
  const linesOf = useHomePriceLines();
  const { alone, isRunning } = useLastingWork(`start at ${evse?.id}`);
  const [request, { error }] = useStartPersonalSessionMutation();
  const refusal = error && toSessionStartError(error);
  // Left out when no answer came: the explanation would then blame the payment method.
  const explained = useStartSessionErrors(refusal?.status ? refusal : undefined);

  const tell = useEffectEvent(() => showErrorToast(explained?.errorMessage ?? t('common:generic-error.message')));
  useEffect(() => {
    if (error) tell();
  }, [error]);

  /** False when the price is new and the user has to decide again. If it can't be read, the start goes ahead. */
  const isPriceAsSeen = async (offer: PersonalChargePointEvse): Promise<boolean> => {
    const verdict = await dispatch(lookBeforeHomeStart(offer, linesOf));
    if (typeof verdict === 'string') return verdict !== 'left';
    // A toast, as the table of prices may be out of view.
    showWarningToast([t('personal-charging:pricing.title'), ...verdict.news].join('\n'));
    return false;
  };

  // Takes the latest `evse`: its tariff may have changed while the price was checked.
  const begin = useStableCallback(({ id }: PersonalChargePointEvse) =>
    request({ evseId: id, smartCharging: getStartSessionSmartChargingPayload(evse?.tariff?.type) }),
  );

  return {
    start: () =>
      evse &&
      void alone(async () => {
        if (await isPriceAsSeen(evse)) await begin(evse);
      }),
    isStarting: isRunning || isStartAwaited(evse),
  };
};
