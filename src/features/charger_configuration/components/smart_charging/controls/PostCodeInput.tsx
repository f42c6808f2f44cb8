/*
 * Holds back a mode's form until the backend accepts a postcode. A stored postcode is checked on
 * mount; a typed one is checked and then saved to the charger. Both go through the same settling
 * step, which opens the gate or closes it with an error on the postcode field.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import {
  useOptionsPersonalChargePointMutation,
  useUpdatePersonalChargePointMutation,
} from '@/features/home_charging/data/PersonalChargingEndpoints';
import { FormInput } from '@/shared/forms/FormInput';

import type { ModeForm } from '../useModeForm';

/** Tariffs go by region: `children` show once the backend has accepted the charger's postcode for the mode. */
export const PostCodeInput = ({
  of: { form, mode, personalCharger },
  children,
}: {
  of: ModeForm;
  children: ReactNode;
}) => {
  const { t } = useTranslation();
  const [check] = useOptionsPersonalChargePointMutation();
  const [update] = useUpdatePersonalChargePointMutation();
  // A stored postcode starts as 'asking', so the input appears disabled and busy until the first
  // check settles. Without one, the gate waits for the driver to type.
  const [gate, setGate] = useState<'closed' | 'asking' | 'open'>(personalCharger.postcode ? 'asking' : 'closed');
  const { id } = personalCharger;

  // Handles success and failure in one then call, so the returned promise doesn't reject when the
  // backend refuses.
  const settle = (asking: Promise<unknown>) =>
    asking.then(
      () => setGate('open'),
      (error: unknown) => {
        setGate('closed');
        form.setError('postcode', {
          message: getResponseErrorMessage(error)?.message || t('common:generic-error.message'),
        });
      },
    );
  const accepts = (postcode: string) => check({ id, payload: { smart_charging: { mode }, postcode } }).unwrap();
  // An effect event may read the current props without becoming a dependency, so the effect below
  // runs on mount and not again when the charger is refreshed.
  const checkStored = useEffectEvent(() => personalCharger.postcode && settle(accepts(personalCharger.postcode)));
  useEffect(() => void checkStored(), []);

  if (gate === 'open') return children;
  const isBusy = gate === 'asking';
  // The order matters: the update runs only after the check has passed, so a refused postcode
  // isn't stored. If the update itself fails, the gate closes as well.
  const verifyTyped = () => {
    const postcode = form.getValues('postcode') ?? '';
    form.clearErrors();
    setGate('asking');
    return settle(accepts(postcode).then(() => update({ id, payload: { postcode } }).unwrap()));
  };
  return (
    <>
      <FormInput
        form={form}
        name="postcode"
        label={t('personalAssets:configuration.settings.title.post_code')}
        keyboardType="numbers-and-punctuation"
        disabled={isBusy}
        onSubmitEditing={verifyTyped}
      />
      <Button isLoading={isBusy} onPress={verifyTyped}>
        {t('verify:submit')}
      </Button>
    </>
  );
};
