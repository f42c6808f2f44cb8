import { View } from 'react-native';

import { isQAEnvironment } from '@/app/backend/isQAEnvironment';
import { ErrorBoundary } from '@/app/error_boundary/ErrorBoundary';
import { ErrorBoundaryLevel } from '@/app/error_boundary/ErrorBoundaryLevel';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';
import { SideDrawer } from '@/shared/side_drawer/SideDrawer';
import { GenericWebViewHeader } from '@/shared/web_pages/GenericWebViewHeader';

import { HomeTabsNavigationComponent } from '../home_tabs/HomeTabsNavigationComponent';
import { MainMenu } from '../menu/MainMenu';
import { AppStack } from '../stack_builder/AppStack';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { ChargingHistoryStackComponent } from '../stacks/ChargingHistoryStackComponent';
import { ElectricityTaxReimbursementStackComponent } from '../stacks/ElectricityTaxReimbursementStackComponent';
import { MyBalanceStackComponent } from '../stacks/MyBalanceStackComponent';
import { PaymentsStackComponent } from '../stacks/PaymentsStackComponent';
import { PcidStack } from '../stacks/PcidStack';
import { RfIdStackComponent } from '../stacks/RfIdStackComponent';
import { SubscriptionsStackComponent } from '../stacks/SubscriptionsStackComponent';
import { UserProfileStackComponent } from '../stacks/UserProfileStackComponent';
import { ViewTermsOfServiceStack } from '../stacks/ViewTermsOfServiceStack';
import { DrawerStackHeader } from './DrawerStackHeader';

const routes: StackRoutes = {
  HomeTabs: { navigator: HomeTabsNavigationComponent, header: false },
  UserStack: { navigator: UserProfileStackComponent, header: false },
  PaymentsStack: { navigator: PaymentsStackComponent, header: false },
  MyBalanceStack: { navigator: MyBalanceStackComponent, header: false },
  ElectricityTaxReimbursementStack: { navigator: ElectricityTaxReimbursementStackComponent, header: false },
  SubscriptionsStack: { navigator: SubscriptionsStackComponent, header: false },
  Settings: {},
  Favorites: {},
  TermsOfService: {},
  ChargingHistoryStack: { navigator: ChargingHistoryStackComponent, header: false },
  RedeemVoucher: {},
  ViewTermsOfServiceStack: { navigator: ViewTermsOfServiceStack, header: false },
  AcceptPartnerInvite: {},
  RfIdStack: { navigator: RfIdStackComponent, header: false },
  PcidStack: { navigator: PcidStack, header: false },
  VerifyEmail: {},
  GenericWebView: { header: GenericWebViewHeader },
  ReceiptPortal: {},
  PersonalChargingRequestAccess: { header: false },
  ...(isQAEnvironment && { PlayGround: {} }),
};

/** The main area: the home tabs, the sections above them, and the menu that opens these. */
export const HomeDrawerNavigationComponent = () => {
  const { t } = useTranslation();
  const drawer = useLeftDrawer();
  return (
    <View style={{ flex: 1 }}>
      <AppStack routes={routes} header={DrawerStackHeader} />
      <SideDrawer ref={drawer} side="start" label={t('filters:more-options')}>
        {/* The menu begins anew each time that the drawer opens. */}
        <ErrorBoundary name="MainMenu" level={ErrorBoundaryLevel.Component}>
          <MainMenu />
        </ErrorBoundary>
      </SideDrawer>
    </View>
  );
};
