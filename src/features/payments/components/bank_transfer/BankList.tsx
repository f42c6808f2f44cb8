/*
 * Shows the banks with a search field above them and reports the id of the one pressed. The search
 * is kept here, while the busy state belongs to the caller, which locks the whole list through
 * `busyId`.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { BankListEntry } from '@/backend_client';
import { Alert, Icon, Input, Item, Loader, useTheme } from '@/design_system';

interface Props {
  banks: readonly BankListEntry[];
  /** The chosen bank, while its page is being requested. No other can be chosen meanwhile. */
  busyId: BankListEntry['id'] | undefined;
  onChoose: (id: BankListEntry['id']) => void;
}

export const BankList = ({ banks, busyId, onChoose }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [search, setSearch] = useState('');
  // Matches any part of the name in any case: "ban" finds "My Bank".
  const found = banks.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  // Compared with undefined, so that an id of 0 would count as busy too.
  const isBusy = busyId !== undefined;
  // With "handled", a press on a bank works while the keyboard is still open, instead of only
  // closing it. The notice for no banks also shows when the search finds none.
  return (
    <>
      <Input
        label={t('bank-transfer:bank-list.search-label')}
        value={search}
        onChangeText={setSearch}
        autoCorrect={false}
      />
      <FlatList
        data={found}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: theme.spacingXS, paddingTop: theme.spacingS }}
        ListEmptyComponent={<Alert title={t('bank-transfer:bank-list.no-banks')} />}
        renderItem={({ item: { id, name } }) => (
          <Item
            title={name}
            leftElement={<Icon icon="bank" />}
            rightElement={id === busyId && <Loader type="circle" size="S" />}
            disabled={isBusy}
            onPress={() => onChoose(id)}
            style={{ opacity: isBusy ? 0.5 : 1 }}
          />
        )}
      />
    </>
  );
};
