/*
 * Fills the default header with the translated discovery title and puts the rocket and the bell at
 * its right end.
 */
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { BoostAndBell } from './BoostAndBell';

export function DiscoveryHeader() {
  const { getDico } = useDictionary();
  return (
    <DefaultHeader
      left={null}
      leftTitle
      right={<BoostAndBell />}
      title={getDico('discovery')}
      titleStyle={{ marginLeft: 0 }}
    />
  );
}
