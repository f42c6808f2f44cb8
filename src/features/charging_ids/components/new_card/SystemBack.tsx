import { useBackButton } from '@/design_system/components/keyboard/useBackButton';

/** Gives the phone's back button a meaning for as long as it is there. */
export const SystemBack = ({ onPress }: { onPress: () => void }) => {
  useBackButton(onPress);
  return null;
};
