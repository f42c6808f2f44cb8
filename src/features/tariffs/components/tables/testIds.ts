export const DurationEnergyTariffPricingTestID = { DurationEnergyPricing: 'DurationEnergy' } as const;

export const PowerLevelTariffPricingTestID = { PowerLevelPricing: 'DurationEnergy' } as const;
