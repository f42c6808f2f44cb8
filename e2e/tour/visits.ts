import type { Page } from '@playwright/test';
import { singleSignOn } from '../harness/singleSignOn';
import type { RoadBackend, StoredValues } from '../harness/startBackend';
import type { Navigation } from './navigationOf';

/** One start of the app, at a backend that is as it was seeded. */
export interface Visit {
  driver?: string;
  stored?: StoredValues;
  prepare?: (backend: RoadBackend) => Promise<unknown>;
  /** From the first screen to the tree that the visit is for. */
  walk?: (page: Page, navigation: Navigation) => Promise<void>;
  /** The tree's other screens belong to another visit. */
  only?: string[];
}

const ANNA = 'anna@charge.demo';
const BEN = 'ben@charge.demo';

/** Between them they find every tree of screens. */
export const visits: Visit[] = [
  { stored: { 'operator.country': undefined }, only: ['SelectOperatorCountry'] },
  {
    only: ['SsoTuvoLogin'],
    prepare: (backend) => backend.changeOperator('DE', singleSignOn('tuvo', backend.url)),
  },
  {
    driver: ANNA,
    only: ['Logout'],
    prepare: (backend) => backend.changeOperator('DE', { global: { auth: { isLogoutScreenEnabled: true } } }),
    walk: async (page, navigation) => {
      await navigation.evaluate((tree) => tree.navigate('UserStack'));
      await page.getByText(ANNA).waitFor();
      await page.getByRole('button').last().click();
      await page.getByText(ANNA).waitFor({ state: 'detached' });
    },
  },
  {},
  // Her terms have changed.
  { driver: 'carla@charge.demo' },
  {
    driver: BEN,
    prepare: async (backend) => {
      await backend.changeOperator('DE', { profileFields: { flags: { allow_user_to_add_partner: true } } });
      await backend.changeUser(BEN, { profile: { partnerIds: [], email_verified_at: null } });
    },
  },
  {
    driver: ANNA,
    stored: { 'ble_installer.enabled': 1 },
    prepare: (backend) => backend.startSession(ANNA, { evseId: 20_006, paymentMethodId: 201 }),
  },
];
