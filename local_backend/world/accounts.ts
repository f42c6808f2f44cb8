/*
 * Looks up and creates accounts in `World.users`, where guests and registered users stand side by
 * side. A `deviceId` tells them apart: it is null for everybody but guests.
 */
import type { CountryCode, LanguageTag } from '@/backend_client';
import { operatorIn } from './operatorOf';
import { newUser, type User } from './User';
import type { World } from './World';

export const userByEmail = (world: World, email: string): User | undefined =>
  [...world.users.values()].find(
    ({ profile, deviceId }) => deviceId === null && profile.email?.toLowerCase() === email.trim().toLowerCase(),
  );

export const guestOf = (world: World, deviceId: string): User | undefined =>
  [...world.users.values()].find((user) => user.deviceId === deviceId);

interface Newcomer {
  email?: string;
  password?: string;
  deviceId?: string;
  locale?: LanguageTag;
  operatorCountry?: CountryCode;
}

export const addUser = (world: World, { email, password, deviceId, locale, operatorCountry }: Newcomer): User => {
  // A country without an operator falls back to the default country, so the new profile takes its
  // operator, country and currency from the same place.
  const { id: operatorId, name: operatorName, country, currencyId } = operatorIn(world, operatorCountry ?? '');
  const user = newUser(
    {
      id: world.nextId(),
      email,
      locale,
      operatorId,
      operatorName,
      operatorCountry: country,
      balances: deviceId ? [] : [{ amount: 0, currencyId }],
    },
    { password: password ?? null, deviceId: deviceId ?? null },
  );
  world.users.set(user.profile.id, user);
  return user;
};
