import { phone } from '../harness/phone';

let held = '';
phone.fakeExpoModule('ExpoClipboard', {
  setStringAsync: async (text: string) => {
    held = text;
    return true;
  },
  getStringAsync: async () => held,
});
