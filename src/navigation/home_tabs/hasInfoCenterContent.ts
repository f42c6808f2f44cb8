import type { OperatorContent } from '@/backend_client';

/** Whether the operator has anything to say on the help screen. */
export const hasInfoCenterContent = (content: Pick<OperatorContent, 'faq' | 'helpCenter'> | undefined): boolean =>
  Boolean(content?.faq?.length) || Object.keys(content?.helpCenter ?? {}).length > 0;
