import type { DocPageName } from './DesignSystemPageName';
import type { DocPageRecord } from './DocPageRecord';
import { alertPage } from './pages/alertPage';
import { batteryPage } from './pages/batteryPage';
import { bottomDrawerPage } from './pages/bottomDrawerPage';
import { buttonIconPage } from './pages/buttonIconPage';
import { buttonPage } from './pages/buttonPage';
import { chargeSessionChartPage } from './pages/chargeSessionChartPage';
import { checkboxPage } from './pages/checkboxPage';
import { connectorBoxPage } from './pages/connectorBoxPage';
import { connectorPage } from './pages/connectorPage';
import { flashlightPage } from './pages/flashlightPage';
import { homeChargerPage } from './pages/homeChargerPage';
import { iconCirclePage } from './pages/iconCirclePage';
import { iconPage } from './pages/iconPage';
import { inputPage } from './pages/inputPage';
import { introductionPage } from './pages/introductionPage';
import { itemPage } from './pages/itemPage';
import { itemsGroupPage } from './pages/itemsGroupPage';
import { loaderPage } from './pages/loaderPage';
import { mainNavPage } from './pages/mainNavPage';
import { mapMarkersPage } from './pages/mapMarkersPage';
import { modalPage } from './pages/modalPage';
import { pricingPeriodsChartPage } from './pages/pricingPeriodsChartPage';
import { radioButtonPage } from './pages/radioButtonPage';
import { selectBoxPage } from './pages/selectBoxPage';
import { selectPage } from './pages/selectPage';
import { separatorPage } from './pages/separatorPage';
import { skeletonPage } from './pages/skeletonPage';
import { sliderPage } from './pages/sliderPage';
import { spacingComponentPage } from './pages/spacingComponentPage';
import { tableListPage } from './pages/tableListPage';
import { tablePage } from './pages/tablePage';
import { themePage } from './pages/themePage';
import { toastPage } from './pages/toastPage';
import { togglePage } from './pages/togglePage';
import { topBarPage } from './pages/topBarPage';
import { typographyPage } from './pages/typographyPage';

export const docPages: Readonly<Record<DocPageName, DocPageRecord>> = {
  Introduction: introductionPage,
  Theme: themePage,
  Alert: alertPage,
  Battery: batteryPage,
  BottomDrawer: bottomDrawerPage,
  ButtonIcon: buttonIconPage,
  Button: buttonPage,
  ChargeSessionChart: chargeSessionChartPage,
  Checkbox: checkboxPage,
  ConnectorBox: connectorBoxPage,
  Flashlight: flashlightPage,
  HomeCharger: homeChargerPage,
  IconCircle: iconCirclePage,
  Icon: iconPage,
  Input: inputPage,
  Item: itemPage,
  ItemsGroup: itemsGroupPage,
  Loader: loaderPage,
  MainNav: mainNavPage,
  MapMarkers: mapMarkersPage,
  Modal: modalPage,
  PricingPeriodsChart: pricingPeriodsChartPage,
  RadioButton: radioButtonPage,
  SelectBox: selectBoxPage,
  Separator: separatorPage,
  Skeleton: skeletonPage,
  Slider: sliderPage,
  SpacingComponent: spacingComponentPage,
  TableList: tableListPage,
  Table: tablePage,
  Toast: toastPage,
  Toggle: togglePage,
  TopBar: topBarPage,
  Typography: typographyPage,
  Connector: connectorPage,
  Select: selectPage,
};
