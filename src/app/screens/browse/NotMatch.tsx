import { useState } from 'react';

import { useDictionary } from '@/app/hooks/use-dictionary';

import { HeaderStrip } from './HeaderStrip';

interface NotMatchProps {
  onDismiss: () => void;
  openFilter: () => void;
}

/** Over a search result that doesn't meet every criterion. */
export function NotMatch({ onDismiss, openFilter }: NotMatchProps) {
  const { getDico } = useDictionary();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <HeaderStrip
      link={getDico(isExpanded ? 'adjust_your_filters' : 'read_more')}
      onDismiss={onDismiss}
      onPressLink={isExpanded ? openFilter : () => setIsExpanded(true)}
      testID="search-not-match"
      text={getDico(
        isExpanded
          ? 'no_profile_matched_all_your_criteria_we_show_you_come_close'
          : 'we_broadened_your_search_a_little',
      )}
    />
  );
}
