import type { Page } from '@playwright/test';
import { ScreenName } from '@/app/routes/ScreenName';

const TEXT_KEY = /^[a-z][\w-]*[a-z]([:._-][a-zA-Z][\w-]+)+$/;
const PLACEHOLDER = /\{\{|\}\}|%[sd]\b|\$t\(/;
const NO_VALUE = /undefined|NaN|\bnull\b|\[object |Invalid Date/;
/** A header without a title shows its route's name. Single words are fine as titles, and so is the playground's. */
const ROUTE_NAME = new RegExp(`^(?!PlayGround)(?=.*[a-z][A-Z])(${Object.keys(ScreenName).join('|')})$`);
const ODD_TEXTS = [TEXT_KEY, PLACEHOLDER, NO_VALUE, ROUTE_NAME];

/** Texts that no driver should read, and everything that reaches over the side of the screen. */
export const flawsOnScreen = async (page: Page): Promise<string[]> => {
  const { texts, stickOut, scrollsSideways } = await page.evaluate(() => {
    const shown = [...document.querySelectorAll<HTMLElement>('#root *, [role="dialog"] *')].filter((element) =>
      element.checkVisibility(),
    );
    const words = shown.filter(({ childNodes }) => [...childNodes].some((node) => node instanceof Text));
    const mayStickOut = (element: Element | null): boolean =>
      element !== null &&
      (element.matches('.maplibregl-map') ||
        /auto|scroll/.test(getComputedStyle(element).overflowX) ||
        mayStickOut(element.parentElement));
    return {
      texts: [
        ...words.map(({ textContent }) => textContent),
        ...shown.flatMap((element) => ['aria-label', 'placeholder', 'value'].map((name) => element.getAttribute(name))),
      ],
      stickOut: words
        .filter((element) => {
          const { left, right } = element.getBoundingClientRect();
          return (left < -1 || right > innerWidth + 1) && !mayStickOut(element);
        })
        .map(({ textContent }) => textContent),
      scrollsSideways: document.documentElement.scrollWidth > innerWidth,
    };
  });
  return [
    ...texts.filter((text): text is string => ODD_TEXTS.some((odd) => odd.test(text ?? ''))),
    ...stickOut.map((text) => `sticks out: ${text}`),
    ...(scrollsSideways ? ['the page scrolls sideways'] : []),
  ];
};
