import type { ChargingSession } from '@/backend_client';
import type { ThemeColors } from '@/design_system/types/Theme';

import { getLabelDataForOngoingSession } from './getLabelDataForOngoingSession';

test.each<[Partial<ChargingSession>, string]>([
  [{ status: 'active', idleFeeEligible: true, lastPeriod: { state: 'idle@day' } }, 'idle'],
  [{ status: 'active', carBatteryPercent: 80.5 }, 'charging 80%'],
  [{ status: 'stopping', carBatteryPercent: 0 }, 'charging'],
  [{ status: 'waiting_for_start' }, 'waiting-for-start'],
  [{ status: 'failed' }, 'failed'],
  [{ status: 'expired' }, 'failed'],
  [{ status: 'failed', energy: 5000 }, 'finished'],
])('%j reads "%s"', (session, text) => {
  const t = (key: string) => key.replace(/.*\./, '');
  expect(getLabelDataForOngoingSession(session as ChargingSession, {} as ThemeColors, t).text).toBe(text);
});
