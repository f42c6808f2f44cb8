import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { Alert, Button, Separator, Typography } from '@/design_system';
import { openSignIn } from '@/features/active_session/data/ongoing/openSignIn';

import { StartAdHocSessionButton } from '../guest/StartAdHocSessionButton';
import type { Charger } from './Charger';

export const SignedOutSection = ({ tariff, ...charger }: Charger) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <>
      {tariff?.isAdHoc ? (
        <>
          <StartAdHocSessionButton {...charger} tariff={tariff} />
          <Separator />
          <Typography bold textAlign="center">
            {t('session:start.or')}
          </Typography>
        </>
      ) : (
        <Alert type="info" title={t('session:start.please-login')} />
      )}
      <Button
        type={tariff?.isAdHoc ? 'secondary' : 'primary'}
        leftIcon="sign-in"
        onPress={() => dispatch(openSignIn())}
      >
        {t('menu:login-or-register-button')}
      </Button>
    </>
  );
};
