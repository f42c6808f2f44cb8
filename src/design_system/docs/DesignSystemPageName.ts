/** Sorted as on the main page. */
const NAMES = [
  'Main',
  'Introduction',
  'Theme',
  'Alert',
  'Battery',
  'BottomDrawer',
  'ButtonIcon',
  'Button',
  'ChargeSessionChart',
  'Checkbox',
  'ConnectorBox',
  'Flashlight',
  'HomeCharger',
  'IconCircle',
  'Icon',
  'Input',
  'Item',
  'ItemsGroup',
  'Loader',
  'MainNav',
  'MapMarkers',
  'Modal',
  'PricingPeriodsChart',
  'RadioButton',
  'SelectBox',
  'Separator',
  'Skeleton',
  'Slider',
  'SpacingComponent',
  'TableList',
  'Table',
  'Toast',
  'Toggle',
  'TopBar',
  'Typography',
  'Connector',
  'Select',
] as const;

type DesignSystemPageName = (typeof NAMES)[number];
export type DocPageName = Exclude<DesignSystemPageName, 'Main'>;

const DesignSystemPageName = Object.freeze(
  Object.fromEntries(NAMES.map((name) => [name, name])) as { [Name in DesignSystemPageName]: Name },
);

const isDocPageName = (name: DesignSystemPageName): name is DocPageName => name !== 'Main';

export const DOC_PAGE_NAMES: readonly DocPageName[] = NAMES.filter(isDocPageName);
