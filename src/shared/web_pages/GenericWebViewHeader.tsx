import { hostOf } from './hostOf';
import { pageAsked } from './pageAsked';
import { PageHeader } from './PageHeader';
import { textIn } from './textIn';

interface Props {
  navigation: { goBack: () => void };
  /** `title`: the host of the page that is shown. */
  options: { title?: string };
  route: { params?: unknown };
}

/**
 * For the stacks that hold `GenericWebView`. Anyone can send a link that opens any page here: without its host in the
 * header, the page would pass for the operator's, and be trusted with a password.
 */
export const GenericWebViewHeader = ({ navigation, options, route }: Props) => {
  const page = pageAsked(textIn(route.params, 'source') ?? '', false);
  const host = page && 'address' in page ? hostOf(page.address) : undefined;
  return <PageHeader host={options.title ?? host} onPress={() => navigation.goBack()} />;
};
