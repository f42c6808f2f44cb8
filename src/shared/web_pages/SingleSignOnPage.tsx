import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

import brand from '@brand/app.json';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Typography, useTheme } from '@/design_system';
import { ssoCodeReader } from '@/features/auth/data/login/ssoCodeReader';
import { SignInPages } from '@/platform/web_view/SignInPages';

import { GenericErrorRestricted } from '../error_page/GenericErrorRestricted';
import { LoadingOverlay } from '../loading_overlay/LoadingOverlay';
import { ScreenContainerView } from '../screen_container/ScreenContainerView';

interface Props {
  loginUrl: string;
  /** The address at which the provider's pages end, with the code behind it. */
  returnUrl?: string;
  onCode: (code: string) => void;
  /** Shown in place of the pages, such as a message after a failed attempt. When it goes, a new attempt begins. */
  children?: ReactNode;
  testID?: string;
}

/** The pages of an identity provider, up to the authorisation code with which they come back. */
export const SingleSignOnPage = ({ children, ...attempt }: Props) => children || <Attempt {...attempt} />;

const Attempt = ({ loginUrl, returnUrl, onCode, testID }: Omit<Props, 'children'>) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [readCode] = useState(ssoCodeReader);
  const hasCode = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);
  // This may be the app's first screen, so there is no way back: only another try.
  if (hasFailed) return <GenericErrorRestricted showBackButton={false} onRetry={() => setHasFailed(false)} />;
  return (
    <SignInPages
      address={loginUrl}
      title={brand.name}
      testID={testID}
      loadingView={<LoadingOverlay />}
      renderOpener={(open) => (
        <ScreenContainerView>
          <View testID={testID} style={{ flex: 1, justifyContent: 'center', gap: theme.spacingM }}>
            <Typography type="h1" heading={1} textAlign="center">
              {brand.name}
            </Typography>
            <Button onPress={open}>{t('login:button-login')}</Button>
          </View>
        </ScreenContainerView>
      )}
      onNavigation={(event) => {
        const code = readCode(event, returnUrl);
        if (!code) return;
        hasCode.current = true;
        onCode(code);
      }}
      // There needn't be a page at the return address. An iPhone then reports an error, though the code has arrived.
      onLoadError={() => setHasFailed(!hasCode.current)}
    />
  );
};
