import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const START = '    super.onCreate(null)';
const FORGET_LINK = `    // Android may end the app in the background, and begins it anew with the link that had once opened it.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`;

/** Opens a link's screen only when the link is followed, not each time that Android has to start the app again. */
const withLinksOpenedOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const file = activity.modResults;
    if (!file.contents.includes(START)) throw new Error(`The main activity lacks "${START.trim()}"`);
    // `expo prebuild` may run over an existing project.
    if (!file.contents.includes(FORGET_LINK)) file.contents = file.contents.replace(START, FORGET_LINK + START);
    return activity;
  });

export default withLinksOpenedOnce;
