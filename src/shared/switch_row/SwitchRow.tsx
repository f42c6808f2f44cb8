import type { ComponentProps } from 'react';

import { Icon, Item, Toggle } from '@/design_system';

interface Props extends Omit<ComponentProps<typeof Item>, 'onPress' | 'disabled'> {
  title: string;
  icon?: ComponentProps<typeof Icon>['icon'];
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
  disabled?: boolean;
  switchTestID?: string;
}

/** A row of a list with a switch at its end, which a press anywhere on the row turns. */
export const SwitchRow = ({ icon, isOn, onToggle, disabled, switchTestID, ...item }: Props) => (
  <Item
    {...item}
    disabled={disabled}
    onPress={() => onToggle(!isOn)}
    repeatsItsButton
    leftElement={icon && <Icon icon={icon} size="M" />}
    rightElement={
      <Toggle
        size={item.size === 'L' ? 'L' : 'M'}
        testID={switchTestID}
        accessibilityLabel={item.title}
        checked={isOn}
        disabled={disabled}
        onPress={onToggle}
      />
    }
  />
);
