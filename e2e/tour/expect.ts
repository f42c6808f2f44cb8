import { expect as hastyExpect } from '@playwright/test';

/** The tour is also taken outside the roads, where their time limits don't hold. */
export const expect = hastyExpect.configure({ timeout: 30_000 });
