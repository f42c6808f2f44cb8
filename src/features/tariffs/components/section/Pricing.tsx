import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { PriceTypeEnum, type Tariff } from '@/backend_client';
import { Alert, Button, Typography, useTheme } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

import { PricingElementsContainer } from '../elements/PricingElementsContainer';
import { TariffTable } from '../tables/TariffTable';
import { CurrentTouPricing } from '../time_of_use/CurrentTouPricing';

interface Props {
  tariff: Tariff | undefined;
  canUseChargingAllowance?: boolean;
  showPricingPrognosis?: boolean;
  /** Opens the prognosis where there is one, else the tariff's information. */
  onPress: () => void;
  /** Opens the list of a time-of-use tariff's periods. */
  onShowDetails?: () => void;
}

/** What charging costs at an EVSE. */
export const Pricing = ({ tariff, canUseChargingAllowance, showPricingPrognosis, onPress, onShowDetails }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isFree = !tariff || tariff.priceType === PriceTypeEnum.Free;
  const hasInformation = Boolean(tariff?.additionalInformation || tariff?.learnMoreUrl);
  return (
    <View style={{ gap: theme.spacingXS }}>
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: theme.spacingXS,
        }}
      >
        <Typography type="h2" heading={2}>
          {t('session:start.pricing.title') + (isFree ? ` ${t('session:start.pricing.free')}` : '')}
        </Typography>
        {showPricingPrognosis && (
          <ChevronLink
            title={t('session:start.pricing.prognosis-button')}
            onPress={onPress}
            style={{ alignSelf: 'center' }}
          />
        )}
        {!showPricingPrognosis && hasInformation && (
          <View>
            <Button type="text" leftIcon="info" onPress={onPress}>
              {t('session:start.pricing.info-button')}
            </Button>
          </View>
        )}
      </View>
      {tariff?.description ? (
        <HtmlRenderer htmlSource={tariff.description} containerStyle={{ marginStart: theme.spacingXXS }} />
      ) : null}
      {tariff?.arePricesTaxInclusive === false && (
        <Alert type="info" title={t('session:start.pricing.tax-exclusive-notice')} />
      )}
      {tariff && <TariffTable tariff={tariff} canUseChargingAllowance={canUseChargingAllowance} />}
      {tariff?.priceType === PriceTypeEnum.PricingBasedTimeOfUsage && (
        <CurrentTouPricing tariff={tariff} onShowDetails={onShowDetails} />
      )}
      {tariff?.priceType === PriceTypeEnum.PricingBasedGeneric && <PricingElementsContainer tariff={tariff} />}
      {tariff?.priceType === PriceTypeEnum.PricingBasedSimpleText && (
        <Alert type="warning" title={t('session:start.pricing-based-simple-text')} />
      )}
    </View>
  );
};
