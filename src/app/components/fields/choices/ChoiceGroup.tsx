import { createContext, use } from 'react';
import { View, type ViewProps } from 'react-native';

/** What the page asks: its title. */
export const PageQuestion = createContext<string | undefined>(undefined);

interface ChoiceGroupProps extends ViewProps {
  /** What is chosen here, where the page's title doesn't say it. */
  question?: string;
  /** More than one answer can be chosen. */
  multiple?: boolean;
  /** The first choice closes the list, so the arrow keys of a browser only lead to an answer. */
  closes?: boolean;
}

/** The answers to one question, which a screen reader says on the way into them. */
export function ChoiceGroup({ question, multiple, closes, ...view }: ChoiceGroupProps) {
  const asked = use(PageQuestion);
  return (
    <View
      aria-label={question ?? asked}
      role={multiple ? 'group' : 'radiogroup'}
      {...(closes && { dataSet: { closes } })}
      {...view}
    />
  );
}
