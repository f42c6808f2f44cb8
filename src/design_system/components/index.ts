export { Icon } from './icon/Icon';
export { SpacingComponent } from './spacing_component/SpacingComponent';
export { Typography } from './typography/Typography';
