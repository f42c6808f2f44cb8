import type { Page } from '@playwright/test';
import { singleSignOn } from '../harness/singleSignOn';
import type { RoadBackend, StoredValues } from '../harness/startBackend';
import type { Navigation } from './navigationOf';

/** One start of the app, with a newly seeded backend. */
export interface Visit {
  driver?: string;
  stored?: StoredValues;
  prepare?: (backend: RoadBackend) => Promise<unknown>;
  /** Leads from the first screen to the tree of screens that this visit is for. */
  walk?: (page: Page, navigation: Navigation) => Promise<void>;
  /** The screens to open; the tree's others belong to another visit. */
  only?: string[];
}

const ANNA = 'anna@charge.demo';
const BEN = 'ben@charge.demo';

/** Together they reach every tree of screens. */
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
  // Carla has new terms to accept.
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
