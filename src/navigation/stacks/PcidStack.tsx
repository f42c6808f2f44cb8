import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';

const routes: StackRoutes = { Pcid: {}, AddPcid: {}, EditPcid: {}, PcidEmaids: {} };

export const PcidStack = () => <AppStack routes={routes} header={SectionHeader} />;
