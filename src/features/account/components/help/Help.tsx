import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { OperatorContent } from '@/backend_client';
import { Icon, Item, Typography, useTheme } from '@/design_system';
import { linkHandler } from '@/platform/links/linkHandler';
import { openURL } from '@/platform/links/openURL';

import { HelpDeskContainerTestIds } from './HelpDeskContainerTestIds';

// A device that can't call or write still shows number and address, so a failure needs no message.
const call = (phone: string) => void linkHandler.open(`tel://${phone.replace(/\s/g, '')}`).catch(() => undefined);
/**
 * A failure is only logged: the address stays readable in the row, and without the catch the
 * rejection would go unhandled.
 */
const write = (email: string) => void openURL(`mailto:${email}`).catch((error) => console.warn('No mail app', error));

/** Keeps the groups of a number in their order in a right-to-left language. */
const LEFT_TO_RIGHT = { writingDirection: 'ltr', alignSelf: 'flex-start' } as const;

interface Props {
  help: OperatorContent['helpCenter'];
  style?: StyleProp<ViewStyle>;
}

export const Help = ({ help, style }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Covers content that hasn't arrived as well as an operator without a help desk. It has to stay
  // below the hooks, which React needs to run in the same order on each render.
  if (!help) return null;
  const { phone, email } = help;
  return (
    <View style={[{ gap: theme.spacingS }, style]}>
      <Typography type="h2" heading={2} testID={HelpDeskContainerTestIds.HelpDeskTitle}>
        {t('info-center:help-desk.title')}
      </Typography>
      {phone ? (
        <Item
          title={phone}
          titleStyle={LEFT_TO_RIGHT}
          leftElement={<Icon icon="phone" size="M" />}
          onPress={() => call(phone)}
          testID={HelpDeskContainerTestIds.HelpDeskPhone}
        />
      ) : null}
      {email ? (
        <Item
          title={email}
          leftElement={<Icon icon="envelope-simple" size="M" />}
          onPress={() => write(email)}
          testID={HelpDeskContainerTestIds.HelpDeskEmail}
        />
      ) : null}
    </View>
  );
};
