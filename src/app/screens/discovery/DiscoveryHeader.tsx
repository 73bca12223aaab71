import { DefaultHeader } from '@/app/components';
import { useDictionary } from '@/app/hooks';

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
