import type { IconCustomSVGProps } from '../../types/IconCustomSVGProps';
import { Icon, type IconProps } from '../icon/Icon';
import { connectorIconsMap } from './connectorIconsMap';

export type ConnectorVariant = keyof typeof connectorIconsMap;

export interface ConnectorProps extends Omit<IconProps, 'icon' | 'customSVG' | 'externalSVG'> {
  /** A backend may name a plug that isn't known here: nothing is drawn for it. */
  variant?: ConnectorVariant | (string & {});
}

const pictures: Readonly<Record<string, IconCustomSVGProps | undefined>> = connectorIconsMap;

/** The face of a plug type. */
export const Connector = ({ variant = 'schuko', iconColor, ...icon }: ConnectorProps) => (
  <Icon {...icon} iconColor={iconColor || undefined} customSVG={pictures[variant]} />
);
