import { phone } from '../harness/phone';

export const browser = { name: 'org.example.browser', opened: [] as unknown[][] };

phone.fakeExpoModule('ExpoWebBrowser', {
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: browser.name }),
  openBrowserAsync: async (...values) => {
    browser.opened.push(values);
    return { type: 'opened' };
  },
});
