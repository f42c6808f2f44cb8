import type { Site } from './Site';

/** The operator has only a few places in its second country. */
export const bristol: Site[] = [
  ['Temple Quay', 'Rivergate, Bristol BS1 6ED', 51.4506, -2.5833, 'hub'],
  ['Queen Square', 'Queen Square, Bristol BS1 4LH', 51.4504, -2.5947, 'street'],
  ['Harbourside', 'Canons Road, Bristol BS1 5UH', 51.45, -2.601, 'car park'],
  ['Whiteladies Road', 'Whiteladies Road 97, Bristol BS8 2NT', 51.4643, -2.6094, 'street'],
  ['Clifton Village', 'Princess Victoria Street 12, Bristol BS8 4BP', 51.4548, -2.6195, 'street'],
  ['Gloucester Road', 'Gloucester Road 210, Bristol BS7 8NU', 51.4748, -2.5906, 'street'],
  ['Easton', 'St Marks Road 64, Bristol BS5 6JH', 51.465, -2.5621, 'street'],
  ['Bedminster Parade', 'Bedminster Parade 33, Bristol BS3 4HL', 51.4438, -2.5935, 'retail'],
  ['Ashton Gate', 'Marsh Road 5, Bristol BS3 2NA', 51.4397, -2.6205, 'car park'],
  ['Parkway Station', 'Hunts Ground Road, Stoke Gifford BS34 8PU', 51.5137, -2.542, 'car park'],
  ['Portishead Marina', 'Harbour Road 2, Portishead BS20 7DD', 51.4867, -2.7572, 'street'],
  ['Bath Riverside', 'Green Park Road 8, Bath BA1 1XA', 51.3796, -2.3664, 'hub'],
];
