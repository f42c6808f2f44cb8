/*
 * Lays out the form of a charging mode from the `ModeForm` object. The solar section is left out
 * when `hasSolarMode` is false and in the `solar` mode itself.
 */
import type { ReactNode } from 'react';

import { SharedSolarSectionView } from './controls/SharedSolarSectionView';
import { SmartSaveButton } from './SmartSaveButton';
import type { ModeForm } from './useModeForm';

/** A mode's own fields, then what the forms have in common: the solar choice and Save. */
export const ModeFormFrame = ({ of: modeForm, children }: { of: ModeForm; children: ReactNode }) => {
  // Only an undefined `session` counts as none; otherwise the save button is told it is for one
  // session.
  const { form, mode, session, hasSolarMode, shouldDisplayUseAllGeneratedSolar, isLoadingSubmit, submit } = modeForm;
  return (
    <>
      {children}
      {hasSolarMode && mode !== 'solar' && (
        <SharedSolarSectionView
          form={form}
          shouldDisplayUseAllGeneratedSolar={shouldDisplayUseAllGeneratedSolar}
          mode={mode}
        />
      )}
      <SmartSaveButton isForOneSession={session !== undefined} isLoading={isLoadingSubmit} onPress={submit} />
    </>
  );
};
