import { analytics } from '@/Device/analytics';
import { platform } from '@/Device/platform';
import { getCurrentUserId } from './currentUser';

export const logEventAnalytics = ({ event, data }: { event: string; data?: Record<string, unknown> }) =>
  analytics.logEvent(event, {
    traceAt: new Date(),
    userId: getCurrentUserId() ?? -1,
    device: platform.os,
    ...data,
  });
