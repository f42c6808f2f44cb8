import { memo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import type { ButtonProps } from '@/design_system/components/button/Button';
import { ChargingTestIds } from '@/features/locations/components/testIds';

export const EndChargingSessionButton = memo(function EndChargingSessionButton(
  button: Pick<ButtonProps, 'isLoading' | 'disabled' | 'onPress'>,
) {
  const { t } = useTranslation();
  return (
    <Button
      leftIcon="plugs"
      loadingText={t('session:running.button-loading')}
      testID={ChargingTestIds.EndChargingButton}
      {...button}
    >
      {t('session:running.button')}
    </Button>
  );
});
