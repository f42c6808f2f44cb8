export * from './getRfIdPaymentLabel';
export * from './PcidEndpoints';
export * from './RfIdEndpoints';
