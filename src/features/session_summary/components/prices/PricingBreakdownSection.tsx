import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession, PricingSection } from '@/backend_client';
import { Icon, TableList, Typography, useTheme } from '@/design_system';
import { themedStyles } from '@/design_system/theme/themedStyles';

import { Section } from '../blocks/Section';
import { useStackedPrice } from '../useStackedPrice';

const CHARGES = [
  { charge: 'connectionFee', icon: 'plug', label: 'connection-fee-label' },
  { charge: 'durationCharges', icon: 'hourglass', label: 'duration-charges-label' },
  { charge: 'idleFee', icon: 'timer', label: 'idle-fee-label' },
  { charge: 'energyCharges', icon: 'lightning', label: 'energy-charges-label' },
] as const;

interface Props extends Pick<ChargingSession, 'currencyId' | 'operatorCountry'> {
  pricingSection: PricingSection;
}

/** The parts of a total, for prices that don't include their tax. */
export const PricingBreakdownSection = ({ pricingSection, ...origin }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const look = styles(theme);
  const price = useStackedPrice(origin);
  const { idleFee, subtotal, tax, total } = pricingSection;
  return (
    <Section title={t('session:summary.pricing-breakdown.title')}>
      <View style={look.grid}>
        {CHARGES.filter(({ charge }) => charge !== 'idleFee' || idleFee > 0).map(({ charge, icon, label }) => (
          <View key={charge} style={look.tile}>
            <Icon icon={icon} size="S" iconColor={theme.colorTextMuted} />
            <Typography type="bodySmall" textAlign="center" style={look.label}>
              {t(`session:summary.pricing-breakdown.${label}`)}
            </Typography>
            <Typography type="bodyBig" bold textAlign="center">
              {price(pricingSection[charge])}
            </Typography>
          </View>
        ))}
      </View>
      <TableList
        rows={[
          { header: t('session:summary.pricing-breakdown.subtotal-label'), text: price(subtotal) },
          {
            header: t('session:summary.pricing-breakdown.tax-label', { taxRate: tax?.rate ? ` (${tax.rate}%)` : '' }),
            text: price(tax?.amount),
          },
          { header: t('session:summary.pricing-breakdown.total-label'), text: price(total) },
        ]}
      />
    </Section>
  );
};

const styles = themedStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingXS },
  // Two tiles fit in a row, three don't.
  tile: {
    flexBasis: '40%',
    flexGrow: 1,
    alignItems: 'center',
    padding: theme.spacingXS,
    borderRadius: theme.roundnessBorderRadius,
    backgroundColor: theme.color1,
  },
  label: { color: theme.colorTextMuted },
}));
