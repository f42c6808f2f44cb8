import { hasFlag } from 'country-flag-icons';
import { FlatList } from 'react-native';

import type { CountryCode } from '@/backend_client';
import { Icon, Item, useTheme } from '@/design_system';
import { isTablet } from '@/platform/device/operatingSystem';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { CountryFlag, countryFlagHeight } from '@/shared/country_flag/CountryFlag';

import { useOperatorSetupQuery } from '../data/OperatorSetupEndpoints';
import { SelectOperatorCountryTestIds } from './SelectOperatorCountryTestIds';

interface Props {
  onSubmit: (country: CountryCode) => void;
  onScroll: (offset: number) => void;
  onContentSizeChange: (width: number, height: number) => void;
}

/** The countries as a list; a press on one chooses it. */
export const SelectOperatorCountryForm = ({ onSubmit, onScroll, onContentSizeChange }: Props) => {
  const { theme } = useTheme();
  const { data: setup } = useOperatorSetupQuery();

  return (
    <FlatList
      data={setup?.countries}
      keyExtractor={({ code }) => code}
      renderItem={({ item: { code, name } }) => (
        <Item
          size="L"
          title={name}
          titleStyle={{ lineHeight: countryFlagHeight }}
          leftElement={hasFlag(code) ? <CountryFlag countryFlag={code} /> : <Icon icon="globe" size="M" />}
          rightElement={<Icon icon={rtlChevronIcon} size="M" />}
          style={{ marginBottom: theme.spacingS }}
          onPress={() => onSubmit(code)}
        />
      )}
      style={isTablet && { flexGrow: 0, width: '60%' }}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      onContentSizeChange={onContentSizeChange}
      testID={SelectOperatorCountryTestIds.CountryListContainer}
    />
  );
};
