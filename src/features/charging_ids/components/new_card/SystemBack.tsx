import { useIsFocused } from '@react-navigation/native';
import { useBackButton } from '@/design_system/components/keyboard/useBackButton';

interface Props {
  onPress: () => void;
}

const Listener = ({ onPress }: Props) => {
  useBackButton(onPress);
  return null;
};

/** Gives the phone's back button a meaning, while no other screen lies above. */
export const SystemBack = (props: Props) => (useIsFocused() ? <Listener {...props} /> : null);
