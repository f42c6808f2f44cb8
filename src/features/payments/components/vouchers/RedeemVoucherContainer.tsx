/*
 * Sends a voucher code to the server and opens the balance when it is accepted. Typed and linked
 * codes both go through `redeem`, which lets one request run at a time; a failure leaves the code
 * in the field with a message below it. Without the operator's voucher feature, an error takes the
 * place of the form.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { useLeave } from '@/app/routes/useLeave';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { Alert, Button, Input } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormPage } from '@/shared/forms/FormPage';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { useRedeemVoucherMutation } from '../../data/wallet/VouchersEndpoints';

/** Redeems a voucher's code for balance. A code from a link is redeemed at once. */
export const RedeemVoucherContainer = ({ voucher = '' }: { voucher?: string }) => {
  const { t } = useTranslation();
  const isEnabled = Boolean(useSettings().features?.vouchers?.isEnabled);
  const [send, { isLoading, error, reset }] = useRedeemVoucherMutation();
  // The keyboard's submit key isn't covered by the button's loading state, so both go through this
  // guard.
  const alone = useOneAtATime();
  const [code, setCode] = useState(voucher);
  // The answer may come while another page lies on top: the balance then opens after that has closed.
  const leave = useLeave(() => navigateTo('MyBalance'));

  const redeem = (sent: string) =>
    alone(async () => {
      if (!isEnabled || !sent) return;
      // `useState` takes `voucher` only on the first render. Setting it here shows a code from a
      // later link too, ready to be corrected if it is refused.
      setCode(sent);
      // The mutation resolves with an `error` field and doesn't throw, so the result has to be
      // checked before leaving.
      if (!(await send({ voucher: sent })).error) leave();
    });
  const redeemLinked = useEffectEvent(redeem);
  // Runs on mounting and for each new `voucher`; an empty one stops at the check in `redeem`.
  // `void` keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void redeemLinked(voucher), [voucher]);

  // `reset` drops the mutation's error as well, so an old message doesn't stand over an empty
  // field.
  const clear = () => {
    setCode('');
    reset();
  };

  if (!isEnabled) {
    return (
      <ScreenContainerView>
        <Alert title={t('common:generic-error.message')} />
      </ScreenContainerView>
    );
  }
  return (
    <FormPage onBlur={clear}>
      <FormBody>
        <Input
          label={t('redeem:code-label')}
          placeholder="ABCDEFG"
          value={code}
          autoCorrect={false}
          onChangeText={setCode}
          onSubmitEditing={() => redeem(code)}
        />
        <Button disabled={!code} isLoading={isLoading} onPress={() => redeem(code)}>
          {t('redeem:title')}
        </Button>
        <FormAlert message={error && (getResponseErrorMessage(error)?.message || t('generic-errors:message'))} />
      </FormBody>
    </FormPage>
  );
};
