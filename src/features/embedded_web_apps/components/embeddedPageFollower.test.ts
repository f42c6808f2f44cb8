import { embeddedPageFollower } from './embeddedPageFollower';

const app = {
  url: 'https://apps.charge.demo/parking',
  closeUrl: 'https://apps.charge.demo/parking/done',
  backUrl: 'https://apps.charge.demo/parking/back',
};

it.each([
  ['its close address', ['https://apps.charge.demo/parking', app.closeUrl], [null, 'close']],
  ['its back address', [app.backUrl], ['back']],
  ['its close address, told twice', [app.closeUrl, app.closeUrl], ['close', null]],
  ['another page that begins alike', [`${app.closeUrl}/`, `${app.closeUrl}?paid=1`], [null, null]],
])('an embedded app that reaches %s', (_, addresses, ways) => {
  const { follow } = embeddedPageFollower(app);
  expect(addresses.map((address) => follow(address))).toEqual(ways);
});

it.each([
  ['its own host', [], 'https://apps.charge.demo/sign-up', true],
  ['another host', [], 'https://evil.example/sign-up', false],
  ['the host that its address leads to', ['https://new.charge.demo/a'], 'https://new.charge.demo/sign-up', true],
  ['its own host after it has moved', ['https://new.charge.demo/a'], 'https://apps.charge.demo/', false],
  ['a second other host', ['https://new.charge.demo/a', 'https://evil.example/'], 'https://evil.example/', false],
  ['its own host after an empty page', ['about:blank'], 'https://apps.charge.demo/', true],
])('an embedded app is at home on %s: %#', (_, addresses, page, isHome) => {
  const follower = embeddedPageFollower(app);
  addresses.forEach((address) => follower.follow(address));
  expect(follower.isHome(page)).toBe(isHome);
});

it('a page to which the user follows a link is nobody’s home', () => {
  const follower = embeddedPageFollower(app);
  follower.follow(app.url);
  follower.follow('https://evil.example/', true);
  follower.follow('https://evil.example/sign-up');
  expect(['https://evil.example/sign-up', app.url].map(follower.isHome)).toEqual([false, true]);
});
