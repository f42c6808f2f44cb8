import { readAddress } from '@/platform/links/readAddress';

import { pageAsked } from './pageAsked';
import { PageHeader } from './PageHeader';
import { textIn } from './textIn';

interface Props {
  navigation: { goBack: () => void };
  route: { params?: unknown };
}

/**
 * For the stacks that hold `GenericWebView`. Anyone's link may bring anyone's page here: without its host it would pass
 * for the operator's, and be trusted with a password.
 */
export const GenericWebViewHeader = ({ navigation, route }: Props) => {
  const page = pageAsked(textIn(route.params, 'source') ?? '', false);
  const host = page && 'address' in page ? readAddress(page.address)?.host : undefined;
  return <PageHeader host={host} onPress={() => navigation.goBack()} />;
};
