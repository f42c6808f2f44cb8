import { PageHeader } from './PageHeader';

/** For the stacks that hold `GenericWebView`. */
export const GenericWebViewHeader = ({ navigation }: { navigation: { goBack: () => void } }) => (
  <PageHeader onPress={() => navigation.goBack()} />
);
