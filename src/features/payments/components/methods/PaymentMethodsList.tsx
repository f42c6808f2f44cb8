/*
 * Draws the given methods as a radio group and keeps no state: the checked box follows each
 * method's own default flag, and presses go to the parent's handlers.
 */
import { View } from 'react-native';

import type { PaymentMethod } from '@/backend_client';
import { useTheme } from '@/design_system';

import { lastDigitsOf } from '../../data/methods/deletionRules';
import { PaymentMethodCardTestIds, PaymentMethodsContainerTestID } from '../testIds';
import { MethodBox } from './MethodBox';

interface Props {
  paymentMethods: PaymentMethod[];
  /**
   * The method whose removal failed. When undefined it equals no id, so it marks no box.
   */
  errorMethodId?: PaymentMethod['id'];
  onMethodSelect: (method: PaymentMethod) => void;
  onMethodDelete: (method: PaymentMethod) => void;
}

/**
 * Pressing the current default does nothing, which spares a needless request. An expired method
 * loses its onPress in MethodBox but keeps onDeletePress, so it can still be deleted.
 */
export const PaymentMethodsList = ({ paymentMethods, errorMethodId, onMethodSelect, onMethodDelete }: Props) => {
  const { theme } = useTheme();
  return (
    <View role="radiogroup" style={{ gap: theme.spacingS }} testID={PaymentMethodsContainerTestID.METHODS_LIST}>
      {paymentMethods.map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          refusesExpired
          checked={method.default}
          error={method.id === errorMethodId}
          onPress={() => method.default || onMethodSelect(method)}
          onDeletePress={() => onMethodDelete(method)}
          dynamicTestIdPart={lastDigitsOf(method)}
          staticTestIdPart={PaymentMethodCardTestIds.Container}
        />
      ))}
    </View>
  );
};
