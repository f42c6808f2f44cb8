import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { TariffId } from '@/backend_client';
import { Button, useTheme } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

import { useTariffInfo } from '../../data/record/useTariffInfo';

interface Props {
  evseTariffId: TariffId | null | undefined;
  isLearnMoreButton?: boolean;
  /** The colour behind the texts, where that isn't the screen's. */
  background?: string;
}

/** What else the operator says about a tariff. */
export const TariffInfo = ({ evseTariffId, isLearnMoreButton, background }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { tariff, hasTariffInfo, navigateToExternalPage } = useTariffInfo(evseTariffId);
  if (!tariff || !hasTariffInfo) return null;
  const learnMore = isLearnMoreButton ? (
    <Button rightIcon={rtlChevronIcon} onPress={navigateToExternalPage}>
      {t('message:learn-more')}
    </Button>
  ) : (
    <ChevronLink title={t('message:learn-more')} onPress={navigateToExternalPage} />
  );
  return (
    <View style={{ gap: theme.spacingS }}>
      {tariff.additionalInformation ? (
        <HtmlRenderer htmlSource={tariff.additionalInformation} overrideBackground={background} />
      ) : null}
      {tariff.learnMoreUrl ? learnMore : null}
    </View>
  );
};
