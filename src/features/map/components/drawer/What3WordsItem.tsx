/*
 * Lists a three-word address as an item whose info button opens an alert that explains such
 * addresses. From there the user can go on to a web page about them.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { Item } from '@/design_system';
import { showAlert } from '@/platform/dialogs/showAlert';
import { openURL } from '@/platform/links/openURL';

import { InfoButton } from './InfoButton';

const ABOUT_THREE_WORDS = 'https://what3words.com/about/';

export const What3WordsItem = ({ what3words_address, testID }: { what3words_address: string; testID?: string }) => {
  const { t } = useTranslation();
  const explain = () =>
    showAlert(t('location:what-are-these-3-label'), t('location:what-are-these-3-description'), [
      { text: t('message:ok') },
      {
        text: t('message:learn-more'),
        style: 'cancel',
        // A page that can't be opened is ignored; the catch keeps the rejection from going
        // unhandled.
        onPress: () => void openURL(ABOUT_THREE_WORDS).catch(() => undefined),
      },
    ]);
  return <Item title={what3words_address} rightElement={<InfoButton onPress={explain} />} testID={testID} />;
};
