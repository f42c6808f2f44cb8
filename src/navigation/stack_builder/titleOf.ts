import type { Translate } from '@/app/localisation/texts';
import type { ScreenName } from '@/app/routes/ScreenName';

import { screens, type Title } from '../screens';

const titled: Partial<Record<ScreenName, { title?: Title }>> = screens;

export const titleOf = (
  name: ScreenName,
  t: Translate,
  title: Title | undefined = titled[name]?.title,
): string | undefined => (typeof title === 'function' ? title(t) : title && t(title));
