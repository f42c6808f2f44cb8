import type { ComponentProps } from 'react';

import { Icon, Item, Toggle } from '@/design_system';

interface Props {
  title: string;
  icon: ComponentProps<typeof Icon>['icon'];
  isOn: boolean;
  onToggle: () => void;
  testID?: string;
}

export const SwitchRow = ({ title, icon, isOn, onToggle, testID }: Props) => (
  <Item
    title={title}
    leftElement={<Icon icon={icon} size="M" />}
    rightElement={<Toggle size="M" accessibilityLabel={title} checked={isOn} onPress={onToggle} />}
    testID={testID}
  />
);
