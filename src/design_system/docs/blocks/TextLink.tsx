import { Linking } from 'react-native';

import { Typography } from '../../components/typography/Typography';

/** An underlined part of a description that opens a page in the device's browser. */
export const TextLink = ({ children, url }: { children: string; url: string }) => (
  <Typography underline accessibilityRole="link" onPress={() => void Linking.openURL(url)}>
    {children}
  </Typography>
);
