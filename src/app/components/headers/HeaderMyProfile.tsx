import { useDictionary } from '@/app/hooks/use-dictionary';

import { DefaultHeader } from './DefaultHeader';

export function HeaderMyProfile() {
  const { getDico } = useDictionary();
  return (
    <DefaultHeader
      left={null}
      leftTitle
      title={getDico('my_profile')}
      // In line with the titles of the other tabs.
      titleStyle={{ marginLeft: 0 }}
    />
  );
}
