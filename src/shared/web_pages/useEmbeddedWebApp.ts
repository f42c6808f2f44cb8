import { useCallback, useEffect, useRef } from 'react';

import { api } from '@/app/cache/api';
import { EmbeddedWebAppEndpointsTag } from '@/app/cache/tags';
import { t } from '@/app/localisation/texts';
import { navigateTo, shownTree } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger } from '@/backend_client';
import { useToast } from '@/design_system';
import { selectIsAlreadyAuthenticated, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import {
  EmbeddedWebAppEndpoints,
  useGetEmbeddedAppsQuery,
} from '@/features/embedded_web_apps/data/EmbeddedWebAppEndpoints';
import {
  type EmbeddedAppParams,
  setEmbeddedApp,
  setEmbeddedAppParams,
} from '@/features/embedded_web_apps/data/embeddedWebAppSlice';
import { openingFailure } from '@/features/embedded_web_apps/data/openingFailure';
import { selectAppToTrigger } from '@/features/embedded_web_apps/data/selectAppToTrigger';
import { appToTrigger, getAppsWithTriggerTypeOf } from '@/features/embedded_web_apps/data/triggerRules';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';

import { useVisit } from '../visit/useVisit';

const { getEmbeddedAppContent } = EmbeddedWebAppEndpoints.endpoints;

type Navigation = ReturnType<typeof useAppNavigation>;

/** Whether the page can open within the stack that the user is in. A state that a link gave names no routes. */
const isWithinReach = (navigation: Navigation | undefined): boolean =>
  navigation !== undefined &&
  (navigation.getState()?.routeNames?.includes('EmbeddedWebApp') || isWithinReach(navigation.getParent()));

/**
 * Opens the operator's own web apps, each at its moment, such as the sign-in: code at such a moment calls `trigger`.
 */
export const useEmbeddedWebApp = () => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showErrorToast } = useToast();
  const { act, isActing } = useVisit();
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isAlreadyAuthenticated = useAppSelector(selectIsAlreadyAuthenticated);
  const { data: apps } = useGetEmbeddedAppsQuery(useAppSelector(selectOperatorCountry));
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !isSignedIn });

  const shouldTrigger = useCallback(
    (moment: EmbeddedWebAppTrigger, params?: EmbeddedAppParams): boolean =>
      appToTrigger({ apps, profile, isSignedIn, isAlreadyAuthenticated }, moment, params) !== undefined,
    [apps, profile, isSignedIn, isAlreadyAuthenticated],
  );

  /** Opens the operator's web app for this moment, if there is one. Tells the user of a failure, and never throws. */
  const trigger = useCallback(
    (moment: EmbeddedWebAppTrigger, params?: EmbeddedAppParams) =>
      act(async (visit) => {
        const app = selectAppToTrigger(store.getState(), moment, params);
        if (!app) return;
        const opening = { id: app.id, trigger: app.trigger ?? EmbeddedWebAppTrigger.NoTrigger, params };
        const { data: source, error } = await dispatch(
          getEmbeddedAppContent.initiate(opening, { subscribe: false, forceRefetch: true }),
        );
        // The operator may have taken this app back, or replaced it: the next press is to find out.
        if (source === undefined) dispatch(api.util.invalidateTags([EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps]));
        if (!isThere.current || !visit.isHere()) return;
        if (source === undefined) {
          const { text, errorCode: code } = openingFailure(moment, error);
          return showErrorToast(code ? `${t(text)} (${t('common:errorBoundary.errorCode', { code })})` : t(text));
        }

        dispatch(setEmbeddedApp(app));
        if (params) dispatch(setEmbeddedAppParams(params));
        const page = { source, isHtml: true };
        if (params?.holderName === 'PublicChargingStack') navigateTo('EmbeddedWebApp', page);
        if (params?.holderName) return;
        if (isWithinReach(navigation)) navigation.navigate('EmbeddedWebApp', page);
        else if (shownTree.isReady()) shownTree.navigate('EmbeddedWebApp', page);
      }),
    [act, dispatch, navigation, showErrorToast, store],
  );

  return {
    shouldTrigger,
    trigger,
    isLoading: isActing,
    getAppsWithTriggerTypeOf: (moment: EmbeddedWebAppTrigger, params?: EmbeddedAppParams) =>
      getAppsWithTriggerTypeOf(apps, moment, params),
  };
};
