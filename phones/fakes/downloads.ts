import { phone } from '../harness/phone';

type Answer = (error: null, kind: 'path', file: string, info: object) => void;

// Android's downloads: every address holds a PDF.
phone.fakeModule('ReactNativeBlobUtil', {
  getConstants: () => ({}),
  fetchBlob: (...values: unknown[]) =>
    (values.at(-1) as Answer)(null, 'path', '/cache/1.pdf', {
      status: 200,
      headers: { 'Content-Type': 'application/pdf' },
    }),
  copyToMediaStore: async () => 'content://downloads/1',
});
