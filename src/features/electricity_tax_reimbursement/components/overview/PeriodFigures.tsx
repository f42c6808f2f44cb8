import { useTranslation } from '@/app/localisation/useTranslation';
import { PeriodTypeEnum } from '@/backend_client';
import { Icon, Item, ItemsGroup } from '@/design_system';

import type { useElectricityTaxReimbursementData } from '../useElectricityTaxReimbursementData';

const HAIRLINE = 2;

/** The figures of the present month or quarter so far. */
export const PeriodFigures = ({ figures }: { figures: ReturnType<typeof useElectricityTaxReimbursementData> }) => {
  const { t } = useTranslation();
  const isQuarterly = figures.periodType === PeriodTypeEnum.Quarterly;
  return (
    <>
      <Item
        size="L"
        reverseTitle
        title={figures.formattedTotalAmount}
        description={t('electricityTaxReimbursement:amount-due-desc')}
        leftElement={<Icon icon="coins" size="L" />}
      />
      <Item
        reverseTitle
        title={figures.formattedDate}
        description={t(isQuarterly ? 'electricityTaxReimbursement:quarterly' : 'electricityTaxReimbursement:monthly')}
        leftElement={<Icon icon="calendar-blank" size="M" />}
      />
      <ItemsGroup rowGap={HAIRLINE}>
        <Item
          sharpBorder
          reverseTitle
          title={figures.formattedTotalEnergy}
          description={t('electricityTaxReimbursement:total-energy')}
          leftElement={<Icon icon="lightning" size="M" />}
        />
        <ItemsGroup sharpBorder direction="row" columnGap={HAIRLINE}>
          <Item
            sharpBorder
            reverseTitle
            title={figures.formattedTaxPercent}
            description={t('electricityTaxReimbursement:default-tax-display-name')}
            leftElement={<Icon icon="percent" size="M" />}
            style={{ flex: 1 }}
          />
          <Item
            sharpBorder
            reverseTitle
            title={figures.formattedRate}
            description={t('electricityTaxReimbursement:rate-desc')}
            leftElement={<Icon icon="chart-line-up" size="M" />}
            style={{ flex: 1 }}
          />
        </ItemsGroup>
      </ItemsGroup>
    </>
  );
};
