import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Navigation } from '@/app/navigation/routes';

/** A step that was opened by its address knows of no request, and gives way to the first one. */
export function StartOver() {
  const navigation = useNavigation<Navigation>();
  useEffect(() => {
    // A navigator takes no orders before it is mounted itself.
    const timer = setTimeout(() => navigation.replace('ForgotPassword', { loginType: 'EMAIL' }));
    return () => clearTimeout(timer);
  }, [navigation]);
  return null;
}
