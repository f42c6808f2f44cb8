import type { DocPageRecord } from './DocPageRecord';
import { AlertPage } from './pages/AlertPage';
import { BatteryPage } from './pages/BatteryPage';
import { BottomDrawerPage } from './pages/BottomDrawerPage';
import { ButtonIconPage } from './pages/ButtonIconPage';
import { ButtonPage } from './pages/ButtonPage';
import { ChargeSessionChartPage } from './pages/ChargeSessionChartPage';
import { CheckboxPage } from './pages/CheckboxPage';
import { ConnectorBoxPage } from './pages/ConnectorBoxPage';
import { ConnectorPage } from './pages/ConnectorPage';
import { FlashlightPage } from './pages/FlashlightPage';
import { HomeChargerPage } from './pages/HomeChargerPage';
import { IconCirclePage } from './pages/IconCirclePage';
import { IconPage } from './pages/IconPage';
import { InputPage } from './pages/InputPage';
import { IntroductionPage } from './pages/IntroductionPage';
import { ItemPage } from './pages/ItemPage';
import { ItemsGroupPage } from './pages/ItemsGroupPage';
import { LoaderPage } from './pages/LoaderPage';
import { MainNavPage } from './pages/MainNavPage';
import { MapMarkersPage } from './pages/MapMarkersPage';
import { ModalPage } from './pages/ModalPage';
import { PricingPeriodsChartPage } from './pages/PricingPeriodsChartPage';
import { RadioButtonPage } from './pages/RadioButtonPage';
import { SelectBoxPage } from './pages/SelectBoxPage';
import { SelectPage } from './pages/SelectPage';
import { SeparatorPage } from './pages/SeparatorPage';
import { SkeletonPage } from './pages/SkeletonPage';
import { SliderPage } from './pages/SliderPage';
import { SpacingComponentPage } from './pages/SpacingComponentPage';
import { TableListPage } from './pages/TableListPage';
import { TablePage } from './pages/TablePage';
import { ThemePage } from './pages/ThemePage';
import { ToastPage } from './pages/ToastPage';
import { TogglePage } from './pages/TogglePage';
import { TopBarPage } from './pages/TopBarPage';
import { TypographyPage } from './pages/TypographyPage';

/** Sorted as on the main page. */
export const docPages = {
  Introduction: IntroductionPage,
  Theme: ThemePage,
  Alert: AlertPage,
  Battery: BatteryPage,
  BottomDrawer: BottomDrawerPage,
  ButtonIcon: ButtonIconPage,
  Button: ButtonPage,
  ChargeSessionChart: ChargeSessionChartPage,
  Checkbox: CheckboxPage,
  ConnectorBox: ConnectorBoxPage,
  Flashlight: FlashlightPage,
  HomeCharger: HomeChargerPage,
  IconCircle: IconCirclePage,
  Icon: IconPage,
  Input: InputPage,
  Item: ItemPage,
  ItemsGroup: ItemsGroupPage,
  Loader: LoaderPage,
  MainNav: MainNavPage,
  MapMarkers: MapMarkersPage,
  Modal: ModalPage,
  PricingPeriodsChart: PricingPeriodsChartPage,
  RadioButton: RadioButtonPage,
  SelectBox: SelectBoxPage,
  Separator: SeparatorPage,
  Skeleton: SkeletonPage,
  Slider: SliderPage,
  SpacingComponent: SpacingComponentPage,
  TableList: TableListPage,
  Table: TablePage,
  Toast: ToastPage,
  Toggle: TogglePage,
  TopBar: TopBarPage,
  Typography: TypographyPage,
  Connector: ConnectorPage,
  Select: SelectPage,
} satisfies Record<string, DocPageRecord>;

export type DesignSystemPageName = keyof typeof docPages;
