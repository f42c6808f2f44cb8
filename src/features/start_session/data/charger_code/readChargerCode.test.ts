import type { RoamingQrPrefix } from '@/backend_client';

import { readChargerCode } from './readChargerCode';

const evse = (evseIdentifier: string) => ({ evseIdentifier });
const share = { share: { code: 'K7Q2', timestamp: 1_790_000_000 } };
const fallback = { isQRCodeFallbackSearchEnabled: true };

test.each([
  ['public/cs/qr?evseid=AB*CDE*E1', evse('AB*CDE*E1')],
  ['https://charge.example/public/pc/XYZ1', evse('XYZ1')],
  ['https://charge.example/public/cs/XYZ1', evse('XYZ1')],
  ['https://charge.example/public/cs/XYZ1/?utm_source=poster', evse('XYZ1')],
  ['public/cs/qr?evseid=AB*CDE*E1&utm_source=poster', evse('AB*CDE*E1')],
  ['Bruxan/X1', evse('X1')],
  ['Bruxan/', undefined],
  ['bruxan/X1', undefined],
  ['zemplo://1234567890', undefined],
  ['XY/AB*CDE*E123', evse('AB*CDE*E123')],
  ['M-ABC-123.45', evse('M-ABC-123.45')],
  ['M-ABC-123.456', undefined],
  ['x M-ABC-123.45', undefined],
  ['4006381333931', undefined],
  ['public/share-code/K7Q2/?timestamp=1790000000', share],
  ['https://charge.example/public/share-code/K7Q2/?timestamp=1790000000', share],
  ['https://charge.example/public/share-code/K7Q2/?fbclid=x&timestamp=1790000000', share],
  ['public/share-code', undefined],
  ['', undefined],
])('%s', (text, expected) => {
  expect(readChargerCode(text, {})).toEqual(expected);
});

test.each([
  ['zemplo://1234567890', '567890'],
  ['ZEMPLO://123456', '123456'],
  ['zemplo://12345', 'zemplo://12345'],
  ['4006381333931', '4006381333931'],
  ['public/share-code', 'public/share-code'],
])('%s, where any text may be an id', (text, expected) => {
  expect(readChargerCode(text, fallback)).toEqual(evse(expected));
});

const simple: RoamingQrPrefix = { type: 'simple', strip_prefix: 'ab:', append_prefix: 'XY*ABC*E' };
const noodoe: RoamingQrPrefix = { type: 'noodoe', strip_prefix: 'nd:', append_prefix: 'XY*NDO*E' };
const integrationPrefixes = [
  { ...simple, strip_prefix: '' },
  { type: 'later' as 'simple', strip_prefix: 'nd:' },
  simple,
  noodoe,
  { type: 'simple' as const, strip_prefix: 'cut:' },
  { type: 'simple' as const, strip_prefix: 'own:', append_prefix: 'P-' },
];

test.each([
  ['ab:77', 'XY*ABC*E77'],
  ['ab:XY*ABC*E77', 'XY*ABC*E77'],
  ['AB:77', undefined],
  ['cut:77', '77'],
  ['own:77', 'P-77'],
  ['own:P-77', 'P-77'],
  ['nd:1234:0', 'XY*NDO*E1234*1'],
  ['nd:1234:5', 'XY*NDO*E1234*6'],
  ['nd:1234:6', 'XY*NDO*E1234:6*1'],
  ['nd:1234', 'XY*NDO*E1234*1'],
])('%s of a roaming partner', (text, expected) => {
  expect(readChargerCode(text, { integrationPrefixes })).toEqual(expected && evse(expected));
});

test.each([
  ['see CHARGE/ab12?x=1', 'ab12'],
  ['charge/', undefined],
  ['charge//id=7#top', '7'],
  ['qr.io/9', '9'],
  ['qrxio/9', undefined],
])('%s with a prefix of the brand', (text, expected) => {
  const brandScanQrPrefixes = ['', ' ', 'charge/', 'id=', 'qr.io/'];
  expect(readChargerCode(text, { brandScanQrPrefixes })).toEqual(expected && evse(expected));
});
