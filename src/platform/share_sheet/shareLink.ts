import { Share } from 'react-native';

import type { ShareLink } from './types';

export const shareLink: ShareLink = async (content) => (await Share.share(content)).action === Share.sharedAction;
