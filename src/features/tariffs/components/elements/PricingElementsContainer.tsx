import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { pricingCards } from '../../data/elements/pricingCards';
import { useUnitPrice } from '../useUnitPrice';
import { PricingElementComponent } from './PricingElementComponent';

export const PricingElementsContainer = ({ tariff }: { tariff: Tariff }) => {
  const translation = useTranslation();
  const { formatDate } = useDateTimeFormat();
  const { formatNumber } = useNumberFormatters();
  const write = useUnitPrice(tariff, DualPriceFormatTypeEnum.Stacked);
  return pricingCards(tariff.pricingElements, { translation, formatDate, formatNumber, write }).map((card) => (
    <PricingElementComponent key={card.name} card={card} />
  ));
};
