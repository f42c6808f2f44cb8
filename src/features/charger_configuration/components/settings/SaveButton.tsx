/*
 * Gives the settings one save button with a fixed icon and label; the caller controls only its
 * state and its press.
 */
import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';

export const SaveButton = (button: Pick<ComponentProps<typeof Button>, 'disabled' | 'isLoading' | 'onPress'>) => {
  const { t } = useTranslation();
  return (
    <Button leftIcon="floppy-disk" {...button}>
      {t('personalAssets:configuration.save-button')}
    </Button>
  );
};
