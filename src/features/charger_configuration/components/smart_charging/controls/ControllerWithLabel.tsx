/*
 * Binds one on/off field of a mode's form to a switch row, so toggling writes straight into the
 * form and anything watching that field follows.
 */
import { useController } from 'react-hook-form';

import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import type { SmartForm } from '../useModeForm';

interface Props {
  form: SmartForm;
  /**
   * Limited to fields that hold a yes or no; an unset one is shown as off.
   */
  controlName: 'with_target_charge' | 'with_track_cost' | 'use_all_generated_solar';
  title: string;
  description: string;
}

/** A switch of the form, with what it does. */
export const ControllerWithLabel = ({ form: { control }, controlName, title, description }: Props) => {
  const { field } = useController({ control, name: controlName });
  return (
    <SwitchRow
      size="L"
      reverseTitle
      title={title}
      description={description}
      isOn={Boolean(field.value)}
      onToggle={field.onChange}
      style={{ backgroundColor: 'transparent' }}
    />
  );
};
