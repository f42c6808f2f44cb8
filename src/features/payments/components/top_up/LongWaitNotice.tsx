import { useEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';

const LONG_MS = 4000;

/** Rendered during a purchase; shows a text once that takes longer than usual. */
export const LongWaitNotice = () => {
  const { t } = useTranslation();
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <Alert title={t('payment-transaction-sca:waiting-for-3ds-result')} /> : null;
};
