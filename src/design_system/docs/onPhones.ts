import { operatingSystem } from '@/platform/device/operatingSystem';

import type { DocBlock } from './DocPageRecord';

/** Pictures from files of their own are shown on phones only. */
export const onPhones = (block: DocBlock): DocBlock[] => (operatingSystem === 'web' ? [] : [block]);
