import { useRoute } from '@react-navigation/native';
import type { FC } from 'react';

import { type ScanParameters, ScanQRContainer } from '../components/scan/ScanQRContainer';

/** Hands on the route's own object: a link that is opened again comes as a new one with the same content. */
const ScanQRScreen: FC<ScanParameters> = () => <ScanQRContainer parameters={useRoute().params} />;
export default ScanQRScreen;
