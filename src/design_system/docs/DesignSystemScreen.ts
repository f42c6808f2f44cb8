export { DesignSystemNavigationComponent as default } from './DesignSystemNavigationComponent';
