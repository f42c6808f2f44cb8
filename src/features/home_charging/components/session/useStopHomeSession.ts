import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import type { ChargingSession, SessionId } from '@/backend_client';
import { useToast } from '@/design_system';

import { isYetToStop } from '../../data/homeChargerRules';
import {
  PersonalChargingCacheKeys,
  PersonalChargingEndpoints,
  useEndPersonalSessionMutation,
} from '../../data/PersonalChargingEndpoints';

const { rereadPersonalChargePoints } = PersonalChargingEndpoints.endpoints;

const useStopMutation = (id: SessionId | undefined) =>
  useEndPersonalSessionMutation({ fixedCacheKey: `${PersonalChargingCacheKeys.StopSession}${id ?? ''}` });

/** From the request until it fails or its button goes. Cars at other chargers can be stopped meanwhile. */
export const useIsStopRequested = (id: SessionId | undefined): boolean => !useStopMutation(id)[1].isUninitialized;

/** A charger that has agreed to stop takes seconds. */
const STOP_MS = 60_000;

export const useStopHomeSession = (session: ChargingSession) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const [request, { reset }] = useStopMutation(session.id);
  const forget = useEffectEvent(reset);
  useEffect(() => () => forget(), []);

  const [isAgreed, setIsAgreed] = useState(false);
  const fail = () => {
    setIsAgreed(false);
    reset();
    showErrorToast(t('session:running.failure'));
  };
  // The charger may not have listened: the driver is to know, and to be able to try again.
  const isIgnored = isAgreed && isYetToStop(session);
  // A phone that was locked meanwhile has heard nothing of the end.
  const lookAgain = useEffectEvent(async () => {
    const { data } = await dispatch(rereadPersonalChargePoints.initiate(undefined, { track: false }));
    const sessions = data?.flatMap(({ evses }) => evses.map((evse) => evse.session));
    if (sessions?.some((each) => each?.id === session.id && isYetToStop(each))) fail();
  });
  useEffect(() => {
    if (!isIgnored) return;
    const timer = setInterval(() => void lookAgain(), STOP_MS);
    return () => clearInterval(timer);
  }, [isIgnored]);

  return async () => {
    if ((await request(session.id)).error) fail();
    else setIsAgreed(true);
  };
};
