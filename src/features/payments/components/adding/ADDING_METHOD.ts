/** Names the adding of a method in any way: another try before the outcome is known would add it twice. */
export const ADDING_METHOD = 'add payment method';
