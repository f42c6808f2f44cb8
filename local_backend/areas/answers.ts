import type { Answers } from '../http/Answers';
import { cardsArea } from './cards';
import { contentArea } from './content';
import { favouritesArea } from './favourites';
import { homeChargersArea } from './homeChargers';
import { installerArea } from './installer';
import { locationsArea } from './locations';
import { partnersArea } from './partners';
import { paymentsArea } from './payments';
import { profileArea } from './profile';
import { reservationsArea } from './reservations';
import { sessionsArea } from './sessions';
import { settingsArea } from './settings';
import { signInArea } from './signIn';
import { startUpArea } from './startUp';
import { subscriptionsArea } from './subscriptions';
import { tariffsArea } from './tariffs';
import { walletArea } from './wallet';

/** One function for every request that the client can make: a missing one does not compile. */
export const answers: Answers = {
  ...signInArea,
  ...startUpArea,
  ...settingsArea,
  ...contentArea,
  ...profileArea,
  ...favouritesArea,
  ...partnersArea,
  ...paymentsArea,
  ...walletArea,
  ...subscriptionsArea,
  ...cardsArea,
  ...locationsArea,
  ...tariffsArea,
  ...reservationsArea,
  ...sessionsArea,
  ...homeChargersArea,
  ...installerArea,
};
