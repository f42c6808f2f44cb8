import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { api } from '@/app/cache/api';
import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { RfIdApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { useToast } from '@/design_system';
import { useCountdown } from '@/shared/countdown/useCountdown';

import { explainFailure } from '../../data/explainFailure';
import { type RfIdTagBeingSetUp, setRfIdTagBeingSetUp, useGetRfIdTagBeingSetUpQuery } from '../../data/RfIdEndpoints';
import { useChargerWait } from './useChargerWait';

export const RfIdReadState = Object.freeze({ LOADING: 0, READING: 1, TRY_AGAIN: 2, DISABLED_FOR_ROAMING: 3 } as const);
export type RfIdReadState = (typeof RfIdReadState)[keyof typeof RfIdReadState];

/** Has the EVSE with this identifier wait for a card as soon as it is known, and leads on when one is read. */
export const useCardReading = (identifier: string | undefined) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leave = useLeave();
  const { showErrorToast } = useToast();
  const { registration, ...wait } = useChargerWait();
  const [state, setState] = useState<RfIdReadState>(RfIdReadState.LOADING);
  /** The event of a read card may get lost, such as while the phone sleeps. The list then shows the card. */
  const readTagsAgain = () => dispatch(api.util.invalidateTags([RfIdApiTag.RfIdTags]));
  const countdown = useCountdown({
    onCountdownFinished: () => {
      wait.forget();
      readTagsAgain();
      setState(RfIdReadState.TRY_AGAIN);
    },
  });
  const asking = useRef<Promise<void>>(undefined);
  /** Set when a card or the user has ended the wait: the charger's answer then no longer starts the countdown. */
  const isOver = useRef(false);

  const fail = (message: string) => {
    showErrorToast(message);
    setState(RfIdReadState.TRY_AGAIN);
  };
  const end = () => {
    isOver.current = true;
    countdown.stopCountdown();
    registration.reset();
    setState(RfIdReadState.LOADING);
  };

  const ask = async (evse_identifier: string) => {
    isOver.current = false;
    dispatch(setRfIdTagBeingSetUp({}));
    const { data, error } = await wait.begin(evse_identifier);
    asking.current = undefined;
    if (isOver.current) return;
    if (data?.timeout) {
      countdown.startCountdown(data.timeout);
      setState(RfIdReadState.READING);
    } else fail(error ? explainFailure(error, t('common:generic-error.message')) : 'Timeout is not set');
  };
  const start = () => {
    if (identifier) asking.current ??= ask(identifier);
  };
  const begin = useEffectEvent(start);
  const hasBegun = useRef(false);
  useEffect(() => {
    if (!identifier || hasBegun.current) return;
    hasBegun.current = true;
    begin();
  }, [identifier]);

  const alone = useOneAtATime();
  const cancel = () =>
    alone(async () => {
      const waits = state === RfIdReadState.READING || asking.current !== undefined;
      end();
      if (waits && !(await wait.end())) return fail(t('common:generic-error.message'));
      if (waits) readTagsAgain();
      leave();
    });

  const card = useGetRfIdTagBeingSetUpQuery().data;
  const arrive = useEffectEvent((read: RfIdTagBeingSetUp) => {
    if (read.id === undefined) return;
    wait.forget();
    end();
    navigation.navigate('CompleteRfIdTagSetup', { id: read.id, rfidIdTag: 'token' in read ? read.token : undefined });
  });
  // A card that was read while another screen lay on top is shown once the user is back.
  const isInView = useIsFocused();
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the card comes from outside, by way of the cache
    if (card && isInView) arrive(card);
  }, [card, isInView]);

  return {
    state,
    secondsLeft: countdown.unformattedTime,
    isAsking: registration.isLoading,
    refusal: getResponseErrorMessage(registration.error)?.message,
    start,
    cancel,
  };
};
