export { Button } from './button/Button';
export { ButtonIcon } from './button_icon/ButtonIcon';
export { Icon } from './icon/Icon';
export { Loader } from './loader/Loader';
export { SpacingComponent } from './spacing_component/SpacingComponent';
export { Typography } from './typography/Typography';
