import type { ScreenProps } from '@/app/navigation/routes';

import { CriteriaFields } from './CriteriaFields';
import { EditorPage, EditorScroll } from './EditorPage';
import { ProfileFields } from './ProfileFields';

// The two tabs of `EditMyProfile`, each as a screen of its own.

export const EditProfile = (props: ScreenProps<'EditProfile'>) => (
  <EditorPage onBack={() => props.navigation.goBack()} title="edit_my_profil">
    <EditorScroll>
      <ProfileFields {...props} />
    </EditorScroll>
  </EditorPage>
);

export const EditCriteria = ({ navigation }: ScreenProps<'EditCriteria'>) => (
  <EditorPage onBack={() => navigation.goBack()} title="edit_my_criterias">
    <EditorScroll>
      <CriteriaFields />
    </EditorScroll>
  </EditorPage>
);
