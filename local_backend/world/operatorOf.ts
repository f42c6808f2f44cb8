/*
 * Decides which country's operator applies to a request, a user or a country code. All three ways
 * share one lookup that tries countries in order and ends at the default country.
 */
import type { CountryCode } from '@/backend_client';
import type { Call } from '../http/Call';
import type { Operator } from './Operator';
import type { User } from './User';
import type { World } from './World';

const inCountry = (world: World, ...countries: unknown[]): Operator => {
  // Values without an operator, missing ones included, are passed over: with an unknown country in
  // the query and a known one in the header, the header decides.
  const named = countries.map((country) => world.operators.get(country as CountryCode)).find(Boolean);
  const operator = named ?? world.operators.get(world.setup.defaultCountry);
  if (!operator) throw new Error('The operator has no country.');
  return operator;
};

/** The country in the query counts first, then that in the header, then the user's own. */
export const operatorOf = (world: World, { query, headers, user }: Call): Operator =>
  inCountry(world, query['operatorCountry'], headers['x-operator-country'], user?.profile.operatorCountry);

/**
 * For use where no request is at hand, so the country remembered from the latest one goes first.
 */
export const operatorOfUser = (world: World, { countryInUse, profile }: User): Operator =>
  inCountry(world, countryInUse, profile.operatorCountry);

export const operatorIn = (world: World, country: CountryCode): Operator => inCountry(world, country);
