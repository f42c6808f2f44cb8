import 'react-native-gesture-handler';
import { buildConfiguration } from '@brand/buildConfiguration';
import { registerRootComponent } from 'expo';

import { Root } from '@/app/start_up/Root';
import { shouldSendCrashReport } from '@/app/start_up/shouldSendCrashReport';
import { withoutSecrets } from '@/app/start_up/withoutSecrets';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
// Loaded first: it must notice whether the page's shared code arrives.
import '@/platform/later_code/importLater';
import { holdSplashScreen } from '@/platform/splash_screen/splashScreen';

const { apiKey, codeBundleId = '' } = buildConfiguration.integrationConfiguration.bugsnag;

crashReporter.start({ apiKey, codeBundleId, shouldSend: shouldSendCrashReport, withoutSecrets });
holdSplashScreen();
registerRootComponent(Root);
