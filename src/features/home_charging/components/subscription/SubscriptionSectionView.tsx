import { View } from 'react-native';

import { useTheme } from '@/design_system';
import { ConfirmationBody } from '@/features/subscriptions/components/confirmation/ConfirmationBody';
import type { Confirmation } from '@/features/subscriptions/components/confirmation/useSubscriptionModal';

/** The confirmation amid the charger's page, in place of a dialog. */
export const SubscriptionSectionView = (modal: Confirmation) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        padding: theme.spacingS,
        borderRadius: theme.roundnessBorderRadius,
        backgroundColor: modal.hasError && !modal.hasScaRequired ? theme.colorDanger30 : theme.color2,
      }}
    >
      <ConfirmationBody modal={modal} asksForTerms />
    </View>
  );
};
