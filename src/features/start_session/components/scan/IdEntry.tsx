import { latinDigits } from '@/app/localisation/latinDigits';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Input, Typography } from '@/design_system';

export interface IdEntryProps {
  isLoading: boolean;
  isDisabled: boolean;
  manualInput: string;
  setManualInput: (text: string) => void;
  onEnter: (text: string) => void;
}

interface Props extends IdEntryProps {
  inputTestID: string;
  buttonTestID: string;
}

const LONGEST_LABEL = 100;

/** The field for the id that is printed on the charger. */
export const IdEntry = ({
  isLoading,
  isDisabled,
  manualInput,
  setManualInput,
  onEnter,
  inputTestID,
  buttonTestID,
}: Props) => {
  const { t } = useTranslation();
  const description = t('scanqr:enter-id-to-start-session-description');
  const isLong = description.length > LONGEST_LABEL;
  const submit = () => {
    if (manualInput && !isDisabled) onEnter(manualInput);
  };
  return (
    <>
      {isLong && <Typography>{description}</Typography>}
      <Input
        label={isLong ? t('enterCode:label.code') : description}
        placeholder={t('enterCode:label.code')}
        value={manualInput}
        disabled={isDisabled}
        autoCapitalize="none"
        autoCorrect={false}
        forceTextDirection="ltr"
        returnKeyType="go"
        onChangeText={(typed) => setManualInput(latinDigits(typed))}
        onSubmitEditing={submit}
        onEndEditing={submit}
        testID={inputTestID}
      />
      <Button isLoading={isLoading} disabled={isDisabled || !manualInput} onPress={submit} testID={buttonTestID}>
        {t('enterCode:button')}
      </Button>
    </>
  );
};
