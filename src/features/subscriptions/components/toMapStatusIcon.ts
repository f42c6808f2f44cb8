import type { UserSubscriptionStatusEnum } from '@/backend_client';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import type { Theme } from '@/design_system/types/Theme';

export const toMapStatusIcon = (
  theme: Theme,
): Record<UserSubscriptionStatusEnum, { icon: GlyphName; iconColor: string }> => ({
  active: { icon: 'check-circle', iconColor: theme.colorSuccess },
  expired: { icon: 'x-circle', iconColor: theme.colorDanger },
  cancelled: { icon: 'x-circle', iconColor: theme.colorDanger },
  suspended: { icon: 'warning', iconColor: theme.colorWarning },
  pending: { icon: 'calendar-dots', iconColor: theme.colorWarning },
});
