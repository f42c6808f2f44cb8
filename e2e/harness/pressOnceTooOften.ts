import type { Locator } from '@playwright/test';

/** Presses until the control has gone, and once more: what lies below must not get that press. */
export const pressOnceTooOften = async (
  control: Locator,
  press: (x: number, y: number) => Promise<void>,
): Promise<void> => {
  await control.click({ trial: true });
  const { x, y, width, height } = (await control.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const pressIt = () => press(x + width / 2, y + height / 2);
  do await pressIt();
  while (await control.isVisible());
  await pressIt();
};
