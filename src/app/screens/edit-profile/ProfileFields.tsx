/*
 * Connects the member's own profile in the store to FieldGroups. Most answers are read by the
 * shared readAnswers; fields kept elsewhere in the profile, or edited in a way of their own, get
 * an entry in `ownRows`, with their values gathered by readOwnAnswers. Two of these rows can also
 * be opened from outside through route parameters, which they clear again through their
 * openCallback.
 */
import { useSelector } from 'react-redux';

import { selectMe, type Utilisateur } from '@dmrdev/valtry';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { ListInputModal } from '@/app/components/fields/bio/ListInputModal';
import { EditMyAccountPlaceHolder } from '@/app/components/waiting/placeholders';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconContactMyProfile } from '@/app/icons/attributes';
import type { ScreenProps } from '@/app/navigation/routes';

import { ProfileAnswer } from './answers/ProfileAnswer';
import { readAnswers } from './fields/table';
import { ICON } from './fields/wording';
import { FieldGroups } from './groups/FieldGroups';
import { ListLocationModal } from './location/ListLocationModal';
import { JobField } from './profession/JobField';
import { Biography } from './rows/Biography';
import { Birthdate } from './rows/Birthdate';

/**
 * The own keys follow the spread, so they win over anything readAnswers gives under the same name.
 * A summary in summaryTmp goes before the stored one; `||` and not `??` makes an empty one fall
 * back too. The location becomes a string, 75 turning into "75", while a missing geoId stays
 * missing instead of becoming "undefined".
 */
const readOwnAnswers = ({ myProfilInfo: info, name, birthdate, geoId }: Utilisateur) => ({
  ...readAnswers(info, 'me'),
  summary: info?.summaryTmp || info?.summary,
  editName: name,
  birthday: birthdate,
  location: geoId && String(geoId),
  profession: info?.profession,
});

/** All that members tell about themselves. */
export function ProfileFields({ navigation, route }: ScreenProps<'EditMyProfile' | 'EditProfile'>) {
  const { getDico } = useDictionary();
  const profile = useSelector(selectMe);
  if (!profile.uuid) return <MissingProfile placeholder={<EditMyAccountPlaceHolder />} />;
  return (
    <FieldGroups
      ownRows={{
        // The parameter is set to false once used; left at true, it would go on asking for the
        // answers to be opened.
        profileAnswer: () => (
          <ProfileAnswer
            openCallback={() => navigation.setParams({ openIcebreaker: false })}
            openOnMount={route.params?.openIcebreaker}
          />
        ),
        // Pending goes by the same summaryTmp that readOwnAnswers prefers, so the mark and the
        // text shown belong together.
        summary: (input) => (
          <Biography input={input} isPending={Boolean(profile.myProfilInfo?.summaryTmp)} />
        ),
        // The name is changed on a screen of its own, so a press navigates there.
        editName: (input) => (
          <ListInputModal
            fieldTestID="field-edit-name"
            input={input}
            isMe
            label={getDico('description_edit_1_my_profile')}
            onPressField={() => navigation.navigate('ChangeFirstname')}
            renderLeftFilterItem={<IconContactMyProfile {...ICON} />}
          />
        ),
        birthday: () => <Birthdate birthday={profile.birthdate} />,
        // The stored value is just an id, so the city's name is passed along as the text to read.
        location: (input) => <ListLocationModal input={input} valueText={profile.city} />,
        // The counterpart in CriteriaFields sets isCriteria and takes no opening request; here
        // showEditProfession works as openIcebreaker does above.
        profession: (input) => (
          <JobField
            fieldTestID="field-profession"
            input={input}
            label={getDico('description_edit_84_my_profile')}
            openCallback={() => navigation.setParams({ showEditProfession: false })}
            openOnMount={route.params?.showEditProfession}
          />
        ),
      }}
      stored={readOwnAnswers(profile)}
      whom="me"
    />
  );
}
