import { fill, find, findText, openApp, press } from '@/app/testing/phone';

it('a man builds a search with a place and a criterion, saves it, and opens it again', async () => {
  await openApp('adam');
  await press('tab-search');
  await press('btn-search-header-filter');
  await press('btn-location');
  await find('distance-thumb');
  await press('switch-choose-location');
  await fill('input-place', 'Fran');
  await press('option-FR');
  await press('btn-apply-location');
  await press('goto-criteria-selection');
  await press('chip-modal-criteria');
  await press('btn-apply-criteria');
  await find('chip-age');
  await press('btn-save-filter');
  await fill('field-save-filter-name', 'Near home');
  await press('btn-confirm-save-filter');
  await press('tab-saved-searches');
  await findText('Near home');
  await press('btn-modifier-saved-filter');
  await press('menu-option-edit');
  await find('btn-cancel-edit-filter');
});
