import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Button, Loader, Typography, useTheme } from '@/design_system';
import { LocationTitle } from '@/features/locations/components/location/LocationTitle';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { ScanRfId_SVG } from './ScanRfId_SVG';
import { SystemBack } from './SystemBack';
import { RfIdReadState, useCardReading } from './useCardReading';
import { type CardReader, useReader } from './useReader';

const { LOADING, READING, TRY_AGAIN, DISABLED_FOR_ROAMING } = RfIdReadState;

/** Has the charger beside the user read a card, as the phone can't. */
export const ReadRfIdTagContainer = (reader: CardReader) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { location, identifier, isRoaming, isLoading, retry } = useReader(reader);
  const reading = useCardReading(isRoaming ? undefined : identifier);
  const { secondsLeft, isAsking, refusal, start, cancel } = reading;
  const state = isRoaming ? DISABLED_FOR_ROAMING : reading.state;

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <SystemBack onPress={cancel} />
      <ScreenContainerScrollView
        showLoading={isLoading}
        errorComponent={{
          show: !identifier,
          message: t('session:start.unknown-id.description'),
          onErrorRetry: retry,
          onErrorNavigateHandler: () => void cancel(),
        }}
        style={{ gap: theme.spacingS }}
      >
        {location && <LocationTitle location={location} style={{ marginBottom: 0 }} />}
        {refusal ? <Alert type="warning" title={refusal} /> : null}
        {state === DISABLED_FOR_ROAMING && (
          <Alert type="danger" title={t('rfids:titles.error')} message={t('rfids:can-not-add-on-roaming')} />
        )}
        <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: theme.spacingM }}>
          {state === LOADING && <Loader size="L" />}
          {state === READING && (
            <>
              <Typography textAlign="center">{t('rfids:read-instructions')}</Typography>
              <ScanRfId_SVG color="info" noBorder />
              <Typography type="h1" bold role="timer" textAlign="center">
                {t('rfids:read-time-left', { timer: secondsLeft })}
              </Typography>
            </>
          )}
          {state === TRY_AGAIN && (
            <>
              <Typography textAlign="center">{t('rfids:timed-out')}</Typography>
              <ScanRfId_SVG color="warning" />
            </>
          )}
        </View>
        {state === TRY_AGAIN && (
          <Button disabled={isAsking} onPress={start}>
            {t('rfids:try-again-button')}
          </Button>
        )}
        {state !== LOADING && (
          <Button type="secondary" disabled={isAsking} onPress={cancel}>
            {t('rfids:cancel-button')}
          </Button>
        )}
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};
