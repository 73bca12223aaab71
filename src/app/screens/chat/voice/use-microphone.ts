import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { checkUpdatePermission, openPermissions } from '@/app/helpers/permissions';
import { useOnAppStateChange } from '@/app/hooks/app-state';
import { permissions, type PermissionStatus } from '@/platform/permissions';

/** Whether the app may record, and the way to ask for it. */
export function useMicrophone() {
  const dispatch = useDispatch();
  const [voicePermission, setVoicePermission] = useState<PermissionStatus>();

  // The member may come back from the system's settings.
  useOnAppStateChange((status) => {
    if (status === 'active') void permissions.check('microphone').then(setVoicePermission);
  });

  async function askForMicrophone() {
    if (voicePermission === 'blocked') await openPermissions(dispatch);
    const status = await permissions.request('microphone');
    setVoicePermission(status);
    void checkUpdatePermission();
    return status;
  }

  return { voicePermission, askForMicrophone };
}
