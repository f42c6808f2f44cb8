import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import type { ChargingSession, SessionId } from '@/backend_client';
import { useToast } from '@/design_system';
import { useMinutesSinceStop } from '@/features/active_session/components/control/useMinutesSinceStop';

import { isYetToStop } from '../../data/homeChargerRules';
import {
  PersonalChargingCacheKeys,
  PersonalChargingEndpoints,
  useEndPersonalSessionMutation,
} from '../../data/PersonalChargingEndpoints';

const { rereadPersonalChargePoints } = PersonalChargingEndpoints.endpoints;

const useStopMutation = (id: SessionId | undefined) =>
  useEndPersonalSessionMutation({ fixedCacheKey: `${PersonalChargingCacheKeys.StopSession}${id ?? ''}` });

/** Whether a stop was requested, until it fails or its button disappears. Each session has its own request. */
export const useIsStopRequested = (id: SessionId | undefined): boolean => !useStopMutation(id)[1].isUninitialized;

export const useStopHomeSession = (session: ChargingSession) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const [request, state] = useStopMutation(session.id);
  const forget = useEffectEvent(state.reset);
  useEffect(() => () => forget(), []);

  const fail = () => {
    state.reset();
    showErrorToast(t('session:running.failure'));
  };
  const minutes = useMinutesSinceStop(state);
  const minutesIgnored = isYetToStop(session) ? minutes : 0;
  // Reads the session again before the stop counts as failed: a phone that was locked has missed the event of its end.
  const lookAgain = useEffectEvent(async () => {
    const { data } = await dispatch(rereadPersonalChargePoints.initiate(undefined, { track: false }));
    const sessions = data?.flatMap(({ evses }) => evses.map((evse) => evse.session));
    if (sessions?.some((each) => each?.id === session.id && isYetToStop(each))) fail();
  });
  useEffect(() => {
    if (minutesIgnored > 0) void lookAgain();
  }, [minutesIgnored]);

  return async () => {
    if ((await request(session.id)).error) fail();
  };
};
