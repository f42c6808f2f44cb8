export * from './record/tariffRecord';
export * from './record/useTariffInfo';
export * from './restrictions/boundFormatters';
export * from './restrictions/getRestrictionLabels';
export * from './restrictions/periodFormatters';
export * from './restrictions/pricingLabels';
export * from './TariffsEndpoints';
