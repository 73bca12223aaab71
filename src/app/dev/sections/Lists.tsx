/*
 * Shows the category selector, the tab bars and two scrolling lists. The selector and the tabs are
 * controlled: a press sets the state here, and the new value comes back to them as a prop.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { Piece } from '../Piece';

const keys = ['my_profile', 'settings', 'need_help', 'login', 'marital_status', 'cancel'];
/**
 * A red circle that just fills its box: centre 5 and radius 5 in a view of 10 by 10.
 */
const icon = '<svg viewBox="0 0 10 10"><circle cx="5" cy="5" r="5" fill="#f00"/></svg>';
/**
 * Ids run from 1 to 35, far more rows than fit into the height of 120, so both lists have to
 * scroll.
 */
const rows = Array.from({ length: 35 }, (_, i) => ({ id: i + 1 }));

export function Lists() {
  const { getDico } = useDictionary();
  // Starts on 'need_help', the third key.
  const [chosen, setChosen] = useState(keys[2]);
  // Both tab bars share this state, so a press on either moves the two together.
  const [tab, setTab] = useState(1);
  const tabs = [
    { id: 1, name: getDico('my_profile') },
    { id: 2, name: getDico('settings') },
  ];
  const row = ({ item }: { item: { id: number } }) => <kit.P>{item.id}</kit.P>;
  return (
    <>
      <Piece name="HorizontalCategorySelector">
        <kit.HorizontalCategorySelector
          data={keys.map((id) => ({ id, label: getDico(id), icon }))}
          onSelect={setChosen}
          selectedId={chosen}
        />
      </Piece>
      <Piece name="TabViewCustom" style={{ gap: 16 }}>
        <kit.TabViewCustom activeTab={tab} blockedNumber={3} data={tabs} onTabPress={setTab} />
        <kit.TabViewCustom activeTab={tab} data={tabs} isStyleMyProfile onTabPress={setTab} />
      </Piece>
      <Piece name="Flatlist">
        <kit.Flatlist data={rows} renderItem={row} style={{ height: 120 }} tabIndex={0} />
      </Piece>
      <Piece name="CustomScrollBar">
        <kit.CustomScrollBar customWrapStyle={{ flexGrow: 0, maxHeight: 120 }}>
          <FlatList data={rows} renderItem={row} tabIndex={0} />
        </kit.CustomScrollBar>
      </Piece>
    </>
  );
}
