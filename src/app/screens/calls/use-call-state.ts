import { useSyncExternalStore } from 'react';

import type { CallSession } from '@/app/service/call/call-session';

export const useCallState = (call: CallSession) =>
  useSyncExternalStore(call.subscribe, call.getState);
