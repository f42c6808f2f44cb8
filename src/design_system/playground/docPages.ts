import type { DocPageName } from './DesignSystemPageName';
import type { DocPageRecord } from './DocPageRecord';
import { alertPage } from './pages/alertPage';

export const docPages: Partial<Record<DocPageName, DocPageRecord>> = {
  Alert: alertPage,
};
