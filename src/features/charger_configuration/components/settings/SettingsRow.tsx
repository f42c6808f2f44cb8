/*
 * Draws one row of a settings list. The setting picks its icon and two text keys from `ENTRIES`,
 * and the keys are translated at render, so the table can stand outside the component and still
 * follow the language. What a press does is left to the caller.
 */
import type { ComponentProps } from 'react';

import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Icon, Item } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import type { ChargerSetting } from '../../data/settings/ownersSettings';

interface SettingsEntry {
  icon: ComponentProps<typeof Icon>['icon'];
  title: TextKey;
  description: TextKey;
}

const TEXTS = 'personalAssets:configuration';

/**
 * The parameter types check each icon and text key at the place where it is written.
 */
const entry = (icon: SettingsEntry['icon'], title: TextKey, description: TextKey): SettingsEntry => ({
  icon,
  title,
  description,
});

/**
 * `satisfies` demands an entry for each `ChargerSetting`, so a new setting doesn't compile until
 * it has one, and the lookup in `SettingsRow` can't miss. The keys are written out because they
 * don't follow from the setting's name: `wifi` uses `wi-fi`, `led` uses `led_ring`, and some
 * titles lie under `input-texts`, others under `settings.title`.
 */
const ENTRIES = {
  name: entry('note-pencil', `${TEXTS}.input-texts.name`, `${TEXTS}.settings.description.name`),
  location: entry('clock', `${TEXTS}.input-texts.location`, `${TEXTS}.settings.description.location`),
  photo: entry('image', `${TEXTS}.input-texts.photo`, `${TEXTS}.settings.description.photo`),
  smartCharging: entry(
    'chart-line',
    `${TEXTS}.settings.title.smart_charging`,
    `${TEXTS}.settings.description.smart_charging`,
  ),
  power: entry(
    'lightning',
    `${TEXTS}.settings.title.power_management`,
    `${TEXTS}.settings.description.power_management`,
  ),
  authorization: entry(
    'shield-check',
    `${TEXTS}.settings.title.authentication`,
    `${TEXTS}.settings.description.authentication`,
  ),
  led: entry('lightbulb', `${TEXTS}.settings.title.led_ring`, `${TEXTS}.settings.description.led_ring`),
  wifi: entry('wifi-high', `${TEXTS}.settings.title.wi-fi`, `${TEXTS}.settings.description.wi-fi`),
  pin: entry('password', `${TEXTS}.input-texts.pin-change`, `${TEXTS}.settings.description.pin-change`),
  lock: entry('lock', `${TEXTS}.settings.title.connector-lock`, `${TEXTS}.settings.description.connector-lock`),
} satisfies Record<ChargerSetting, SettingsEntry>;

interface Props {
  setting: ChargerSetting;
  onPress: () => void;
  /** Dimmed, and deaf to presses. */
  isUnavailable?: boolean;
}

/** Leads to one of a charger's settings, in the owner's list and in the installer's. */
export const SettingsRow = ({ setting, onPress, isUnavailable = false }: Props) => {
  const { t } = useTranslation();
  const { icon, title, description } = ENTRIES[setting];
  return (
    <Item
      size="L"
      reverseTitle
      title={t(title)}
      description={t(description)}
      leftElement={<Icon icon={icon} size="L" />}
      rightElement={<Icon icon={rtlChevronIcon} size="L" />}
      onPress={onPress}
      disabled={isUnavailable}
      style={isUnavailable && { opacity: 0.5 }}
    />
  );
};
