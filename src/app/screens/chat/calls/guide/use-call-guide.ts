import { useQuery, useQueryClient } from '@tanstack/react-query';

import { storage } from '@/platform/storage';

const CALL_GUIDE_DISPLAY = 'callGuideDisplay';
const queryKey = [CALL_GUIDE_DISPLAY];

/** Whether this device has yet to show the guide to calls. */
export function useCallGuide() {
  const client = useQueryClient();
  const { data: isNew = false } = useQuery({
    queryKey,
    queryFn: async () => !(await storage.getItem(CALL_GUIDE_DISPLAY)),
  });

  function markSeen() {
    client.setQueryData(queryKey, false);
    void storage.setItem(CALL_GUIDE_DISPLAY, 'true');
  }

  return { isNew, markSeen };
}
