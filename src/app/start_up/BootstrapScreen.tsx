import { Activity, createElement, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import type { BrandConfiguration } from '@/app/brand/BrandRecord';
import { leftDrawer, LeftDrawerContext } from '@/app/routes/LeftDrawerContext';
import { useRefetchTranslatableResources } from '@/features/operator_country/data/useRefetchTranslatableResources';
import { operatingSystem } from '@/platform/device/operatingSystem';
import { PortalProvider } from '@/shared/portal/PortalProvider';
import { ScreenContainerViewRestricted } from '@/shared/screen_container/ScreenContainerViewRestricted';

import { Loading } from './Loading';
import { useBootstrapApp } from './useBootstrapApp';
import { useNavigationCode } from './useNavigationCode';

interface Props {
  loadingScreenConfig: BrandConfiguration['loadingScreenConfig'];
  /** Given if the backend client couldn't be built, without which every read fails. */
  startAgain?: () => Promise<void>;
}

/** Browsers draw the first screen behind the animation. On phones, native views would begin without a size there. */
const IS_DRAWN_AHEAD = operatingSystem === 'web';

/** The brand's loading screen, then the app; an error page where the app can't start. */
export const BootstrapScreen = ({ loadingScreenConfig, startAgain }: Props) => {
  const { isBootstrapped, errorCode, revalidate } = useBootstrapApp();
  const [isAnimationDone, setIsAnimationDone] = useState(false);
  const [isStartingAgain, setIsStartingAgain] = useState(false);
  useRefetchTranslatableResources();
  const { navigation, hasFailed: isCodeMissing, loadAgain } = useNavigationCode();

  const retry = async () => {
    setIsStartingAgain(true);
    loadAgain();
    await startAgain?.();
    revalidate();
    setIsStartingAgain(false);
  };

  const hasFailed = (isCodeMissing || (errorCode !== undefined && !isBootstrapped)) && !isStartingAgain;

  return (
    <LeftDrawerContext value={leftDrawer}>
      <ScreenContainerViewRestricted
        style={{ flex: 1 }}
        showErrorComponent={hasFailed}
        errorCode={errorCode}
        onErrorRetry={retry}
      >
        {navigation && isBootstrapped && (isAnimationDone || IS_DRAWN_AHEAD) && (
          <Activity mode={isAnimationDone ? 'visible' : 'hidden'}>
            <GestureHandlerRootView style={{ flex: 1 }}>
              <PortalProvider>{createElement(navigation)}</PortalProvider>
            </GestureHandlerRootView>
          </Activity>
        )}
        {!(navigation && isBootstrapped && isAnimationDone) && (
          <Loading loadingScreenConfig={loadingScreenConfig} onAnimationFinished={setIsAnimationDone} />
        )}
      </ScreenContainerViewRestricted>
    </LeftDrawerContext>
  );
};
