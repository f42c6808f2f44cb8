/** The operator country that stands for every country without an entry of its own. */
export const ALL_OTHER = 'All Other';
