/**
 * Names the help desk's heading and rows for tests to find.
 */
export const HelpDeskContainerTestIds = {
  HelpDeskTitle: 'help-desk-container-title',
  HelpDeskPhone: 'help-desk-container-phone',
  HelpDeskEmail: 'help-desk-container-email',
} as const;
