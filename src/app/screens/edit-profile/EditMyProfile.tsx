/*
 * Shows one of three bodies in the same frame: the criteria alone, the preview, or an editor with
 * a tab for the profile and one for the criteria. View and tab are local state, and the route
 * parameter editCriteria asks for the first body. Changing tabs or entering the preview calls
 * showSavedMessage, since these are the moments when a member leaves the fields just edited.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { logEditorOpened } from '@/app/components/fields/editors/log-opening';
import { TabViewCustom } from '@/app/components/TabViewCustom';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';

import { CriteriaFields } from './CriteriaFields';
import { EditorPage, EditorScroll } from './EditorPage';
import { Preview } from './Preview';
import { ProfileFields } from './ProfileFields';
import { useSavedMessage } from './use-saved-message';
import { ViewSwitch, type ViewName } from './ViewSwitch';

const PROFILE = 1;
const CRITERIA = 2;

/** Where members edit their profile and their criteria, and see what others see. */
export function EditMyProfile(props: ScreenProps<'EditMyProfile'>) {
  const { navigation, route } = props;
  const { getDico } = useDictionary();
  const showSavedMessage = useSavedMessage();
  const [tab, setTab] = useState(PROFILE);
  const [view, setView] = useState<ViewName>('edit');

  const editCriteria = route.params?.editCriteria;
  // Remembers the request after the effect below has cleared the parameter. Nothing here sets it
  // back, so the screen stays with the criteria alone until it is unmounted.
  const [isSimplifiedCriteria, setIsSimplifiedCriteria] = useState(false);
  // Set during the render, so React starts over before anything is painted and the tabs do not
  // flash up first. Without the second condition this would loop for ever.
  if (editCriteria && !isSimplifiedCriteria) setIsSimplifiedCriteria(true);
  // Uses up the parameter, so that the same request made again is a change from false to true. The
  // effect then runs once more with false and does nothing.
  useEffect(() => {
    if (editCriteria) navigation.setParams({ editCriteria: false });
  }, [editCriteria, navigation]);

  // Going back to editing ends at the early return: message and log belong to the preview alone.
  function changeView(next: ViewName) {
    setView(next);
    if (next !== 'preview') return;
    showSavedMessage();
    logEditorOpened({ fieldName: 'Preview profile' });
  }

  function changeTab(next: number) {
    // A press on the tab already open stays silent, since no fields are left by it.
    if (next !== tab) showSavedMessage();
    setTab(next);
  }

  const viewSwitch = <ViewSwitch onChange={changeView} view={view} />;
  return (
    <EditorPage
      onBack={() => navigation.goBack()}
      title={isSimplifiedCriteria ? 'edit_my_criterias' : 'edit_my_profil'}
    >
      {isSimplifiedCriteria ? (
        <EditorScroll>
          <CriteriaFields />
        </EditorScroll>
      ) : view === 'preview' ? (
        <Preview header={viewSwitch} />
      ) : (
        <EditorScroll>
          <View style={styles.viewSwitch}>{viewSwitch}</View>
          <TabViewCustom
            activeTab={tab}
            data={[
              { id: PROFILE, name: getDico('my_card'), testID: 'tab-my-card' },
              { id: CRITERIA, name: getDico('my_criterias'), testID: 'tab-my-criterias' },
            ]}
            isStyleMyProfile
            onTabPress={changeTab}
            renderContent={() =>
              tab === PROFILE ? <ProfileFields {...props} /> : <CriteriaFields />
            }
            tabContainerStyle={styles.tabs}
          />
        </EditorScroll>
      )}
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  // Stands where it does in the preview.
  viewSwitch: { marginTop: -SPACING.SPACE_16 },
  tabs: { marginBottom: SPACING.SPACE_24, backgroundColor: STYLES.GREEN_200 },
});
