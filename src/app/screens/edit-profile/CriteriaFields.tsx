/*
 * Draws the partner criteria with the same FieldGroups as the member's own profile, told apart by
 * "you" where ProfileFields says "me". The stored answers come from yourProfilInfo. The profession
 * brings its own row, so it appears under the same key in both `ownRows` and `stored`.
 */
import { useSelector } from 'react-redux';

import { selectMe } from '@dmrdev/valtry';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { EditMyAccountPlaceHolder } from '@/app/components/waiting/placeholders';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { readAnswers } from './fields/table';
import { FieldGroups } from './groups/FieldGroups';
import { JobField } from './profession/JobField';
import { CriteriaAlert } from './rows/CriteriaAlert';

/** All that members wish for in a partner. */
export function CriteriaFields() {
  const { getDico } = useDictionary();
  const { uuid, yourProfilInfo: info, criteriaScore } = useSelector(selectMe);
  // Without a uuid there is no profile to read answers from, so the score alert is left out as
  // well.
  if (!uuid) return <MissingProfile placeholder={<EditMyAccountPlaceHolder />} />;
  return (
    <>
      <CriteriaAlert score={criteriaScore} />
      <FieldGroups
        ownRows={{
          profession: (input) => (
            <JobField
              fieldTestID="criteria-profession"
              input={input}
              isCriteria
              label={getDico('your_profession')}
            />
          ),
        }}
        stored={{ ...readAnswers(info, 'you'), profession: info?.profession }}
        whom="you"
      />
    </>
  );
}
