/*
 * Renders the save button of the smart charging forms, with a label that tells whether the change
 * applies to one session or to the charger's standing setting; the remaining props go to the
 * button unchanged.
 */
import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';

interface Props extends Pick<ComponentProps<typeof Button>, 'disabled' | 'isLoading' | 'onPress'> {
  isForOneSession: boolean;
}

export const SmartSaveButton = ({ isForOneSession, ...button }: Props) => {
  const { t } = useTranslation();
  return (
    <Button {...button}>
      {t(
        isForOneSession
          ? 'personalAssets:configuration.save-button-onetime'
          : 'personalAssets:configuration.save-button',
      )}
    </Button>
  );
};
