/** For pages of the brand's own host, whose links phones otherwise bring to this app. */
export { openURL as openInBrowser } from './openURL';
