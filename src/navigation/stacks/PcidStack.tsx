import { AppStack } from '../stack/AppStack';
import { SectionHeader } from '../stack/SectionHeader';
import type { StackRoutes } from '../stack/StackRoutes';

const routes: StackRoutes = { Pcid: {}, AddPcid: {}, EditPcid: {}, PcidEmaids: {} };

export const PcidStack = () => <AppStack routes={routes} header={SectionHeader} />;
