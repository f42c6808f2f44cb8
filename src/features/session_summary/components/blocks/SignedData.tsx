import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { Button, useToast } from '@/design_system';
import { copyText } from '@/platform/clipboard/copyText';

import { Section } from './Section';

/** The signed reading and its key, with which a driver can have the meter's reading checked. */
export const SignedData = ({ signedData }: Pick<ChargingSession, 'signedData'>) => {
  const { t } = useTranslation();
  const { showSuccessToast, showErrorToast } = useToast();
  const { meterStopSignedValue, publicKey } = signedData ?? {};
  if (!meterStopSignedValue && !publicKey) return null;

  const copy = async (text: string) => {
    if (await copyText(text)) showSuccessToast(t('session:summary.meter-stop.copied'));
    else showErrorToast(t('common:generic-error.message'));
  };
  const button = (label: string, text: string | null | undefined) =>
    text ? (
      <Button type="secondary" leftIcon="copy" onPress={() => copy(text)}>
        {label}
      </Button>
    ) : null;

  return (
    <Section title={t('session:summary.meter-stop.title')}>
      {button(t('session:summary.meter-stop.signedValue'), meterStopSignedValue)}
      {button(t('session:summary.meter-stop.publicKey'), publicKey)}
    </Section>
  );
};
