import { useNavigation } from '@react-navigation/native';

import { useTimeout } from '@/app/hooks/use-timeout';
import type { Navigation } from '@/app/navigation/routes';

/** A step that was opened by its address knows of no request, and gives way to the first one. */
export function StartOver() {
  const navigation = useNavigation<Navigation>();
  // A navigator takes no orders before it is mounted itself.
  useTimeout(() => navigation.replace('ForgotPassword', { loginType: 'EMAIL' }), 0);
  return null;
}
