import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { report } from '@dmrdev/valtry';
import { isGranted } from '@/app/helpers/permissions';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { useOnValue } from '@/app/hooks/use-on-change';
import { links } from '@/platform/links';
import { permissions, type PermissionStatus } from '@/platform/permissions';

const ignore = () => {};

/** Whether the device lets notifications through; the member may change that in its settings. */
export function usePushPermission() {
  const [status, setStatus] = useState<PermissionStatus>('granted');
  const check = () => void permissions.check('notifications').then(setStatus, ignore);
  useOnValue(useIsFocused(), check);
  useOnForegroundBackground(check);

  async function ask() {
    // While the system's own question can still be put, that is the shorter way.
    const answer = status === 'denied' ? await permissions.request('notifications') : status;
    setStatus(answer);
    if (answer === status) await links.openSettings();
  }

  return {
    isAllowed: isGranted(status),
    isBlocked: status === 'blocked',
    allow: () => void ask().catch(report('asking for notifications')),
  };
}
