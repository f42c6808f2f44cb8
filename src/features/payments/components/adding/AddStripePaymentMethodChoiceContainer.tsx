import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { Icon, Item, ItemsGroup, Loader, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useStripePaymentSheet } from './useStripePaymentSheet';

/** The choice between adding a card and a mandate for direct debits. */
export const AddStripePaymentMethodChoiceContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const leave = useLeave();
  const { isLoading, handlePresentPaymentSheet } = useStripePaymentSheet();
  const addCard = async () => {
    if (await handlePresentPaymentSheet()) leave();
  };
  const chevron = <Icon icon={rtlChevronIcon} size="M" />;

  return (
    <ScreenContainerScrollView>
      <ItemsGroup rowGap={theme.spacingS}>
        <Item
          size="L"
          title={t('payment_methods:add_type.add_card_payment')}
          rightElement={isLoading ? <Loader /> : chevron}
          onPress={() => void addCard()}
        />
        <Item
          size="L"
          reverseTitle
          title={t('payment_methods:add_type.add_sepa_transfer')}
          description={t('bank-transfer:sepa.processing-time-notice')}
          rightElement={chevron}
          onPress={() => navigation.navigate('AddSepaTokenizedBankTransfer')}
        />
      </ItemsGroup>
    </ScreenContainerScrollView>
  );
};
