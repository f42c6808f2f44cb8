import type { Translate } from '@/app/localisation/texts';
import type { ScreenName } from '@/app/routes/ScreenName';

import { screens, type Title } from '../screens';

export const titleOf = (
  name: ScreenName,
  t: Translate,
  title: Title | undefined = screens[name]?.title,
): string | undefined => (typeof title === 'function' ? title(t) : title && t(title));
