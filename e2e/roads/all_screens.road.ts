import { screens } from '@/navigation/screens';
import { expectAccessible } from '../harness/expectAccessible';
import { expect, road } from '../harness/road';
import { flawsOnScreen } from '../tour/flawsOnScreen';
import { tour } from '../tour/tour';

road('every screen opens, from every stack that holds it, and is fit to look at', async ({ page, backend }) => {
  road.setTimeout(900_000);
  const seen = new Set<string>();
  for await (const { name, path, shown } of tour(page, backend)) {
    const where = path.join(' > ');

    expect.soft(shown, `What ${where} shows`).toBe(name);
    // A chart learns its width a frame later.
    await expect.poll(() => flawsOnScreen(page), { message: `The flaws of ${where}` }).toEqual([]);
    if (!seen.has(name)) await expectAccessible(page, where);
    seen.add(name);
  }
  expect(Object.keys(screens).filter((name) => !seen.has(name))).toEqual([]);
});
