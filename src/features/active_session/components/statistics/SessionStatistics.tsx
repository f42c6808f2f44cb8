import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { backendClock, type ChargingSession } from '@/backend_client';
import { TableList, useTheme } from '@/design_system';
import type { TableListEntry } from '@/design_system/components/table_list/TableList';
import { ChargingTestIds } from '@/features/locations/components/testIds';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { sessionFigures } from '../../data/rules/sessionFigures';
import { useSessionPrice } from '../useSessionPrice';
import { LiveText } from './LiveText';

interface Props {
  activeSession: SteadySession | undefined;
  /** Rows to show before the figures. */
  customTableRows?: readonly TableListEntry[];
  style?: StyleProp<ViewStyle>;
}

/** Keeps the last text: every second all figures are formatted, and most haven't changed. */
const rememberingLast = (write: (value: number) => string) => {
  let last: { value: number; text: string } | undefined;
  return (value: number): string => {
    if (last?.value !== value) last = { value, text: write(value) };
    return last.text;
  };
};

/** The figures of a session that the operator wants shown; its duration counts up while it runs. */
export const SessionStatistics = ({ activeSession: session, customTableRows = [], style }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatPower, formatEnergy, formatSeconds } = useNumberFormatters();
  const price = useSessionPrice(session);
  const shown = useSettings().features?.sessions;
  if (!session) return null;

  const { id: sessionId, arePricesTaxInclusive, currencyId, operatorCountry } = session;
  const row = (
    name: keyof ReturnType<typeof sessionFigures>,
    textTestID: string,
    write: (value: number) => string,
  ): TableListEntry => {
    const writeNew = rememberingLast(write);
    const writeFigure = (live: ChargingSession) => {
      const value = sessionFigures(live, backendClock.now())[name];
      return value === null ? '-' : writeNew(value);
    };
    const liveText = <LiveText sessionId={sessionId} write={writeFigure} />;
    return { header: t(`session:running.${name}`), liveText, textTestID };
  };
  const rows = [
    ...customTableRows,
    shown?.isShowPowerEnabled && row('power', ChargingTestIds.ChargingPower, formatPower),
    shown?.isShowEnergyEnabled && row('energy', ChargingTestIds.ChargingEnergy, formatEnergy),
    shown?.isShowDurationEnabled && row('duration', ChargingTestIds.ChargingDuration, formatSeconds),
    shown?.isShowAmountEnabled &&
      !session.isPersonal &&
      row('amount', ChargingTestIds.ChargingAmount, (amount) => price(amount, { arePricesTaxInclusive })),
  ].flatMap((each) => each || []);
  const line = { borderBottomWidth: 1, borderBottomColor: theme.colorBase };

  return (
    <View>
      <TableList rows={rows.map((each) => ({ ...each, style: [line, each.style] }))} style={style} />
      <DualCurrencyExchangeRate {...{ currencyId, operatorCountry }} style={{ alignSelf: 'flex-end' }} />
    </View>
  );
};
