import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { LooseNumber, PersonalChargePoint } from '@/backend_client';
import { ButtonIcon, Item, useToast } from '@/design_system';
import { findSmartChargingMode } from '@/features/charger_configuration/data/findSmartChargingMode';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { getSmartChargingModeTariffTitle, getSmartChargingModeTitle } from '../../data/page/smartChargingTitles';
import { useUpdatePersonalChargePointMutation } from '../../data/PersonalChargingEndpoints';
import { ValueRow } from './ValueRow';
import { WidgetCard } from './WidgetCard';

export const PersonalChargingSMARTWidget = ({ personalCharger: charger }: { personalCharger: PersonalChargePoint }) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const navigation = useAppNavigation();
  const { formatTime } = useDateTimeFormat();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { formatNumber } = useNumberFormatters();
  const currencyId =
    useUserBalance()?.currencyId ?? charger.evses[0]?.tariff?.currencyId ?? charger.electricity_cost_currency_id;
  const [update, { isLoading }] = useUpdatePersonalChargePointMutation();
  const { id, isOwner, operatorCountry } = charger;
  const smart = charger.smart_charging ?? {};
  const { mode, target_charge: target } = smart;
  // Smart charging without a mode does nothing: the car would charge at once.
  const isOn = Boolean(smart.enabled && mode);

  const modeLabel = findSmartChargingMode(charger).find(({ key }) => key === mode)?.label;
  const configure = () => navigation.navigate('PersonalChargingSMARTConfiguration', { personalChargerId: id });
  const toggle = async (enabled: boolean) => {
    if (enabled && !modeLabel) return configure();
    const { error } = await update({ id, payload: { smart_charging: { enabled } } });
    if (error) showErrorToast(t('common:generic-error.message'));
  };
  const kwh = (value: LooseNumber | null | undefined) => t('units:kwh', { value: formatNumber(Number(value ?? 0)) });
  const title = t('personalAssets:configuration.settings.title.smart_charging');
  const tariffTitle = getSmartChargingModeTariffTitle(charger, smart);
  const isDayAhead = mode === 'nord-pool-dayahead-prices';

  return (
    <WidgetCard>
      {isOwner ? (
        <SwitchRow
          sharpBorder
          title={title}
          isOn={isOn}
          disabled={!charger.smart_charging_enabled || isLoading}
          onToggle={toggle}
        />
      ) : (
        <Item sharpBorder title={title} />
      )}
      {isOn && (
        <>
          <Item
            sharpBorder
            title={getSmartChargingModeTitle(modeLabel, smart, formatTime)}
            description={t('personalAssets:plug-and-charge-mode')}
            rightElement={
              isOwner && (
                <ButtonIcon
                  icon="pencil-simple"
                  accessibilityLabel={t('personalAssets:configure-button')}
                  onPress={configure}
                />
              )
            }
          />
          {tariffTitle && <Item sharpBorder title={tariffTitle} />}
          {mode === 'agile-octopus' && (
            <ValueRow
              label={t('personalAssets:configuration.settings.title.price_threshold')}
              value={t('units:pkwh', {
                value: formatDualCurrencyPrice({ amount: smart.max_price ?? 0, currencyId, operatorCountry }),
              })}
            />
          )}
          {isDayAhead && <ValueRow label={t('personalAssets:kWh-to-charge')} value={kwh(target?.min_kwh)} />}
          {target && !isDayAhead && (
            <>
              <ValueRow label={t('personalAssets:smart-widget.min-kwh')} value={kwh(target.min_kwh)} />
              <ValueRow
                label={t('personalAssets:smart-widget.max-kwh')}
                value={Number(target.max_kwh) ? kwh(target.max_kwh) : '-'}
              />
            </>
          )}
        </>
      )}
    </WidgetCard>
  );
};
