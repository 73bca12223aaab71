import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import {
  getDiscoveryGetUsers,
  getDiscoveryGetUsersAttempt,
  type ApplicationState,
} from '@dmrdev/valtry';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { TabViewCustom } from '@/app/components/TabViewCustom';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING } from '@/app/theme';
import { Coverable } from '@/platform/coverable';

import { selectPosition } from './location/position';
import { withSavedSearches } from './member';
import { SavedFilterList } from './saved/SavedFilterList';
import { SearchFilterForm } from './search/SearchFilterForm';
import { shared } from './styles';
import { FilterTutorial } from './tutorial/FilterTutorial';
import { useTutorial } from './tutorial/use-tutorial';
import { toDiscoveryCriteria, type FilterValues } from './values';

const NEW = 1;
const SAVED = 2;

/** Where a member says whom they look for, or takes up a saved search. */
export function SearchFilter({ navigation }: ScreenProps<'SearchFilter'>) {
  const { getDico } = useDictionary();
  const { dispatch, getState } = useStore<ApplicationState>();
  const tutorial = useTutorial();
  const [tab, setTab] = useState(NEW);

  function goBack() {
    if (navigation.canGoBack()) navigation.goBack();
  }

  function search(values: FilterValues) {
    // Not just back: a link or an address may have opened this screen over another tab.
    NavigationService.navigate('MainTab', { screen: 'SearchTab' }, { pop: true });
    dispatch(getDiscoveryGetUsersAttempt(true));
    dispatch(getDiscoveryGetUsers(toDiscoveryCriteria(values, selectPosition(getState())), true));
  }

  function openTab(id: number) {
    if (id === SAVED) withSavedSearches(getState(), () => setTab(id));
    else if (!getState().monprofil.isFetching) setTab(id);
  }

  return (
    <View style={shared.page} testID="screen-search-filter">
      <Coverable isCovered={tutorial.isVisible} style={shared.grow}>
        <DefaultHeader
          backTestID="btn-search-filter-back"
          nameIconAntDesign="arrowleft"
          title={getDico('my_search')}
        />
        <TabViewCustom
          activeTab={tab}
          data={[
            { id: NEW, name: getDico('new'), testID: 'tab-new-search' },
            { id: SAVED, name: getDico('saved'), testID: 'tab-saved-searches' },
          ]}
          isStyleMyProfile
          onTabPress={openTab}
          renderContent={() =>
            tab === NEW ? (
              <SearchFilterForm onDismiss={goBack} onSearch={search} />
            ) : (
              <SavedFilterList onSearch={search} />
            )
          }
          tabContainerStyle={styles.tabs}
        />
      </Coverable>
      {tutorial.isVisible && <FilterTutorial onDismiss={tutorial.hide} />}
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { margin: SPACING.SPACE_16, marginBottom: 4 } });
