import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useTheme } from '@/design_system';

import { StartSessionButton } from './StartSessionButton';

/** The button for both kinds of start in cheap hours; `label` is the operator's name for them. */
export const StartOptimizedSessionButton = ({ label, ...button }: ComponentProps<typeof StartSessionButton>) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <StartSessionButton
      leftIcon="lightning"
      gradient={[theme.colorSuccess, theme.colorSuccess]}
      label={t('session:start.pricing.dynamic-optimised.button-label-placeholder', { label })}
      {...button}
    />
  );
};
