export const SelectOperatorCountryTestIds = Object.freeze({
  LanguageSwitcher: 'select-operator-country-language-switcher',
  Title: 'select-operator-country-title',
  ScrollForMore: 'select-operatour-country-scroll-label',
  CountryListContainer: 'select-operatour-country-list-container',
} as const);
