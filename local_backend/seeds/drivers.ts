import { newUser, type User } from '../world/User';

/** Demo sign-ins: printed at every start. */
export const DEMO_PASSWORD = 'Charge-2026';
export const DEMO_EMAILS = ['anna@charge.demo', 'ben@charge.demo'] as const;

export const drivers = (): User[] => [
  newUser(
    { id: 101, firstName: 'Anna', lastName: 'Bergmann', email: DEMO_EMAILS[0], operatorCountry: 'DE' },
    { password: DEMO_PASSWORD },
  ),
  newUser(
    { id: 102, firstName: 'Ben', lastName: 'Okafor', email: DEMO_EMAILS[1], operatorCountry: 'DE' },
    { password: DEMO_PASSWORD },
  ),
];
