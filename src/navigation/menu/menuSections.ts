import type { TextKey } from '@/app/localisation/TextKey';
import { navigateTo } from '@/app/routes/navigateTo';
import { type GlobalSettings, IdTagTypeEnum } from '@/backend_client';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { LoggedInUserMenuContentTestIds } from '@/shared/screen_container/testIds';

interface MenuSection {
  title: TextKey;
  glyph: GlyphName;
  testID?: string;
  open: () => void;
}

/** The sections that the operator offers to a signed-in user. */
export const menuSections = (
  features: GlobalSettings['features'],
  openTerms: (() => void) | undefined,
): MenuSection[] => {
  const rows: (MenuSection | false)[] = [
    { title: 'menu:items.history', glyph: 'chart-bar', open: () => navigateTo('ChargingHistoryStack') },
    { title: 'menu:items.favorites', glyph: 'heart', open: () => navigateTo('Favorites') },
    Boolean(features?.vouchers?.isEnabled) && {
      title: 'menu:items.redeem',
      glyph: 'ticket',
      open: () => navigateTo('RedeemVoucher'),
    },
    !features?.rfids?.isHideCardsEnabled && {
      title: 'menu:items.rfidCards',
      glyph: 'nfc-signal',
      open: () => navigateTo('RfId'),
    },
    Boolean(features?.autoCharge?.isEnabled) && {
      title: 'menu:items.autocharge',
      glyph: 'car-bolt',
      open: () => navigateTo('RfId', { tagType: IdTagTypeEnum.MacAddress }),
    },
    Boolean(features?.plugAndCharge?.isMOEnabled) && {
      title: 'menu:items.plug-and-charge',
      glyph: 'plug-charging',
      open: () => navigateTo('PcidStack'),
    },
    {
      title: 'menu:items.settings',
      glyph: 'gear',
      testID: LoggedInUserMenuContentTestIds.Settings,
      open: () => navigateTo('Settings'),
    },
    openTerms !== undefined && { title: 'menu:items.terms', glyph: 'clipboard-text', open: openTerms },
  ];
  return rows.filter((row) => row !== false);
};
