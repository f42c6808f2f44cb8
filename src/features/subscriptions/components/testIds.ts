export const SubscriptionSessionHistoryContainerTestID = Object.freeze({
  SubscriptionSessionHistoryContainer: 'SubscriptionSessionHistoryContainer',
} as const);

export const SubscriptionsHistoryContainerTestID = Object.freeze({
  SubscriptionsHistoryContainer: 'SubscriptionsHistoryContainer',
} as const);

export const SubscriptionBillingHistoryTestID = Object.freeze({
  SubscriptionBillingHistoryGroup: 'SubscriptionBillingHistoryGroup',
} as const);

export const SelectPaymentForSubscriptionTestID = Object.freeze({
  NoMethods: 'payment-methods-no-methods',
  AddMethod: 'payment-methods-add-method',
} as const);
