export const AddPartnerContainerTestIds = Object.freeze({ SkipButton: 'add-partner-container-skip' } as const);
