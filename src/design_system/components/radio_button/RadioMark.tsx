import { useTheme } from '../../theme/useTheme';
import { Icon } from '../icon/Icon';

interface Props {
  checked?: boolean;
  disabled?: boolean;
  isGreenColor?: boolean;
}

/** The circle of a choice, with a dot when it is the chosen one. */
export const RadioMark = ({ checked = false, disabled = false, isGreenColor = false }: Props) => {
  const { theme } = useTheme();
  const color = () => {
    if (disabled) return theme.color3;
    if (isGreenColor) return checked ? theme.colorSuccess : theme.color3;
    return checked ? theme.colorPrimary : theme.colorTextNormal;
  };
  return <Icon size="M" icon={checked ? 'radio-button-fill' : 'circle'} iconColor={color()} />;
};
