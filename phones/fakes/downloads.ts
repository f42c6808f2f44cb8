import { phone } from '../harness/phone';

type Answer = (error: null, kind: 'path', file: string, info: object) => void;

// Android's downloads: every address holds a PDF.
const PDF = { status: 200, headers: { 'Content-Type': 'application/pdf' } };
phone.fakeModule('ReactNativeBlobUtil', {
  getConstants: () => ({}),
  fetchBlob: (...values: unknown[]) => setTimeout(values.at(-1) as Answer, 0, null, 'path', '/cache/1.pdf', PDF),
  copyToMediaStore: async () => 'content://downloads/1',
});
