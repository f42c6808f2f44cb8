import 'react-native-gesture-handler';
import { buildConfiguration } from '@brand/buildConfiguration';
import { registerRootComponent } from 'expo';

import { Root } from '@/app/start_up/Root';
import { shouldSendCrashReport } from '@/app/start_up/shouldSendCrashReport';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { holdSplashScreen } from '@/platform/splash_screen/splashScreen';

const { apiKey, codeBundleId = '' } = buildConfiguration.integrationConfiguration.bugsnag;

crashReporter.start({ apiKey, codeBundleId, shouldSend: shouldSendCrashReport });
holdSplashScreen();
registerRootComponent(Root);
