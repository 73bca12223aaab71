/*
 * Draws one saved search as a card inside a swipe container, with a popup menu on the card.
 * Running and editing are handed to the parent through callbacks. Renaming and deleting open a
 * modal instead, whose answer goes to SavedFilterList and not back to this row.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SavedFilter } from '@dmrdev/valtry';
import { SwipeToDelete } from '@/app/components/lists/SwipeToDelete';
import { ViewPopupOptions } from '@/app/components/menus/ViewPopupOptions';
import { useAfterWindow } from '@/app/components/modals/windows';
import { Span } from '@/app/components/text';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEditPen, IconPenEdit } from '@/app/icons/photos';
import { IconTrashFill } from '@/app/icons/settings';
import { MainContext } from '@/app/modals/main/MainContext';
import { STYLES } from '@/app/theme';

import { SavedFilterCard } from '../card/SavedFilterCard';
import { shared } from '../styles';
import { toFormValues } from '../values';

interface SavedFilterRowProps {
  filter: SavedFilter;
  onSelect: () => void;
  onEdit: () => void;
}

/**
 * One radius for the swipe container and the clipping row, taken from the shared card style, so
 * that their corners stay in line.
 */
const RADIUS = shared.card.borderRadius;
const ICON = { color: STYLES.NEUTRAL_BLUE_900, width: 20, height: 20 };

/** A saved search: a tap runs it, a swipe uncovers "delete", the menu has the rest. */
export function SavedFilterRow({ filter, onSelect, onEdit }: SavedFilterRowProps) {
  // The title may be missing in the type; the empty default keeps the word "undefined" out of the
  // menu's accessibility label.
  const { id, title = '' } = filter;
  const { getDico } = useDictionary();
  const { showModal } = use(MainContext);
  const afterWindow = useAfterWindow();
  const [isSwiped, setIsSwiped] = useState(false);

  // Opening the modal goes through `afterWindow`, since the tap comes from the popup menu. Edit
  // needs no such step: it opens no modal but replaces the list in place.
  const onRename = () =>
    afterWindow(() =>
      showModal('saveFilterForm', { initialValue: title, isEdit: true, filterId: id }),
    );
  // Used by both the swipe and the menu, so either way the user has to confirm first.
  const onDelete = () => afterWindow(() => showModal('deleteSaveFilter', { filterId: id }));

  // Each `name` serves twice, as dictionary key and as the end of the test id: 'rename' gives
  // `menu-option-rename`. Changing one therefore changes both the label and the id that tests may
  // look for.
  const options = [
    { name: 'edit', iconLeft: <IconPenEdit {...ICON} />, onAction: onEdit },
    { name: 'rename', iconLeft: <IconEditPen {...ICON} />, onAction: onRename },
    { name: 'delete', iconLeft: <IconTrashFill {...ICON} />, onAction: onDelete },
  ].map(({ name, ...option }) => ({
    ...option,
    label: capitalize(getDico(name)),
    testID: `menu-option-${name}`,
  }));
  const trigger = capitalize(getDico('age_filter_config'));

  // An `id` is optional in the type, so the swipe container gets 0 where there is none.
  return (
    <View style={styles.row}>
      <SwipeToDelete
        id={id ?? 0}
        isOpen={isSwiped}
        name={title}
        onDelete={onDelete}
        onSwipe={setIsSwiped}
        radius={RADIUS}
      >
        <SavedFilterCard
          id={id}
          menu={
            <ViewPopupOptions
              accessibilityLabel={`${trigger}: ${title}`}
              options={options}
              popupId={`filter-list-${id}`}
              position="left"
              testID="btn-modifier-saved-filter"
              trigger={<Span color={STYLES.GREEN_400}>{trigger}</Span>}
            />
          }
          onSelect={onSelect}
          title={title}
          values={toFormValues(filter)}
        />
      </SwipeToDelete>
    </View>
  );
}

const styles = StyleSheet.create({ row: { borderRadius: RADIUS, overflow: 'hidden' } });
