/*
 * Shows the filters that the fetched configuration enables and reports each change as a complete
 * new form. The form belongs to the caller, so a control changes its look only when a new form
 * comes back. Plugs, switches and ticks go through change, which can refuse; the minimum power
 * goes straight to onChange.
 */
import { ScrollView } from 'react-native';

import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Checkbox, Connector, Item, Typography, useTheme } from '@/design_system';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { useGetFiltersQuery } from '../../data/MapEndpoints';
import { ConnectorTypesForm } from './ConnectorTypesForm';
import type { FilterForm } from './filterForm';
import { PowerFilterController } from './PowerFilterController';
import { MapFiltersTestIds } from './testIds';

/**
 * The name is the field in the form and the filter is the key in the configuration. As ac and dc
 * share current_type, they appear together or not at all.
 */
const TICKS = [
  { name: 'ac', filter: 'current_type', picture: 'ac', title: 'filters:ac' },
  { name: 'dc', filter: 'current_type', picture: 'dc', title: 'filters:dc' },
  { name: 'cable_only', filter: 'cable_only', picture: 'cable', title: 'filters:cable-only' },
  { name: 'free_only', filter: 'free_only', picture: 'unoccupied', title: 'filters:free-only' },
] as const;

/**
 * Here one name serves both as the form's field and as the configuration's key.
 */
const SWITCHES = [
  { name: 'networks', title: 'filters:networks' },
  { name: 'openOnly', title: 'filters:open-only' },
] as const;

/** The controls of the filters that the operator offers. */
export const MapFilters = ({ form, onChange }: { form: FilterForm; onChange: (form: FilterForm) => void }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { data: configuration } = useGetFiltersQuery();
  // Undefined until the configuration has arrived; until then just the heading for more options
  // shows.
  const offered = configuration?.enabled_filters;

  // Refuses a change that would leave both ac and dc off. With ac on and dc off, unticking ac
  // gives no feedback and no call, so the tick stays.
  const change = (changes: Partial<FilterForm>) => {
    const changed = { ...form, ...changes };
    if (!changed.ac && !changed.dc) return;
    triggerFeedback('soft');
    onChange(changed);
  };
  const heading = (text: TextKey) => (
    <Typography bold heading={2} style={{ marginTop: theme.spacingXS }}>
      {t(text)}
    </Typography>
  );

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ padding: theme.spacingS, gap: theme.spacingXS }}
      testID={MapFiltersTestIds.ScrollView}
    >
      {offered?.connector_type && heading('filters:connector-type')}
      {offered?.connector_type && <ConnectorTypesForm plugs={form.plugs} onChange={(plugs) => change({ plugs })} />}
      {heading('filters:more-options')}
      {SWITCHES.filter(({ name }) => offered?.[name]).map(({ name, title }) => (
        <SwitchRow
          key={name}
          icon="globe"
          title={t(title)}
          isOn={form[name]}
          onToggle={(isOn) => change({ [name]: isOn })}
        />
      ))}
      {TICKS.filter(({ filter }) => offered?.[filter]).map(({ name, picture, title }) => {
        // Shared by the row and its checkbox, so a press on either flips the same field.
        const tick = () => change({ [name]: !form[name] });
        return (
          <Item
            key={name}
            title={t(title)}
            leftElement={<Connector variant={picture} size="M" />}
            rightElement={<Checkbox accessibilityLabel={t(title)} checked={form[name]} onPress={tick} />}
            onPress={tick}
            repeatsItsButton
          />
        );
      })}
      {offered?.power && heading('filters:min-power')}
      {offered?.power && (
        <PowerFilterController
          maxPower={configuration?.config_values?.max_power}
          value={form.min_power}
          onChange={(min_power) => onChange({ ...form, min_power })}
        />
      )}
    </ScrollView>
  );
};
