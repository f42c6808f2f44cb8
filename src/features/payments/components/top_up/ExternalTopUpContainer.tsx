import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PageLoadError } from '@/platform/web_view/types';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { isReturnAddress } from '../../data/processor/successAddresses';
import { PaymentPage } from '../pages/PaymentPage';
import { useLeave } from '@/app/routes/useLeave';

/** The operator's own page for topping up. The new balance arrives as an event. */
export const ExternalTopUpContainer = ({ url }: { url: string }) => {
  const { t } = useTranslation();
  const leave = useLeave();
  const [failure, setFailure] = useState<PageLoadError>();
  if (failure) return <ScreenContainerView errorComponent={{ show: true, message: failure.description }} />;
  return (
    <PaymentPage
      title={t('top-up-package:title')}
      source={{ address: url }}
      onNavigation={(page) => isReturnAddress(page.url, url) && leave()}
      onLoadError={setFailure}
    />
  );
};
