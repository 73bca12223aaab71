/*
 * Edits the criteria of one saved search in a form of its own, apart from the search form, so a
 * half-finished edit leaves the current search alone. The form starts from `initialValues`, and
 * `differsFrom` compares its values with the stored filter to choose between a cancel and a save
 * button.
 */
import type { SavedFilter } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { BottomPanel, PanelButton } from '../fields/BottomPanel';
import { CriteriaFieldList } from '../fields/CriteriaFieldList';
import { checkHasFilter, differsFrom, type FilterValues } from '../values';
import { useSavedSearchActions } from './saved-searches';

interface EditFilterProps {
  filter: SavedFilter;
  initialValues: FilterValues;
  onCancel: () => void;
}

function Editor(props: EditFilterProps & FormProps<FilterValues>) {
  const { filter, onCancel, values, change, initialize } = props;
  const { getDico } = useDictionary();
  const { update } = useSavedSearchActions();

  // Only the values are passed on, so the update keeps the title that the cached list holds. It
  // isn't awaited because it reports its own outcome.
  function save() {
    void update(filter.id, { values });
    onCancel();
  }

  // Reset empties the form but closes nothing. Save stays disabled until `checkHasFilter` finds a
  // criterion again.
  return (
    <>
      <CriteriaFieldList
        change={change}
        isEdit
        onReset={() => initialize({})}
        title={getDico('my_filters')}
        values={values}
      />
      <BottomPanel>
        <Row>
          {differsFrom(filter, values) ? (
            <PanelButton
              disabled={!checkHasFilter(values)}
              isMain
              onPress={save}
              testID="btn-submit-edit-filter"
              text="to_safeguard"
            />
          ) : (
            <PanelButton onPress={onCancel} testID="btn-cancel-edit-filter" text="cancel" />
          )}
        </Row>
      </BottomPanel>
    </>
  );
}

/** Changes the filters of a saved search; the list is back before the server has answered. */
export const EditFilter = Form<FilterValues, EditFilterProps>({ form: 'EditFilter' })(Editor);
