/** By whichever road: until it is known what became of a method, another try would add it twice. */
export const ADDING_METHOD = 'add payment method';
