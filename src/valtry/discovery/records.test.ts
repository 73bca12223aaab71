/*
 * Checks how searches are turned into requests and read back, in the newer and the older form, and
 * how the browsing remembers a profile that was passed over.
 */
import { ListUserService } from './list-user';
import {
  buildFilter,
  buildFormValueFromJson,
  buildParamsToGetDiscovery,
  buildParamsToSaveSearch,
} from './records';

it('sends the search values that the server takes', () => {
  const search = {
    ...{ online: true, distance: 30, latitude: 48.8, longitude: 2.3 },
    ...{ unit: 'DEG', country: '', city: 12 },
  };
  const position = { distance: 30, latitude: 48.8, longitude: 2.3 };
  expect(buildParamsToGetDiscovery({ search }).search).toEqual({
    online: 1,
    ...position,
    country: '',
    city: 12,
  });
  // The empty country is sent when searching but left out when saving; `unit` goes in neither.
  expect(buildParamsToSaveSearch({ search }).search).toEqual({ online: 1, ...position, city: 12 });
});

it('reads a saved search back', () => {
  const search = {
    online: 1,
    distance: '50',
    city: { id: 3, name: 'Lyon' },
    pictures: 0,
    birthDay: null,
  };
  // The null is dropped before the values are read, else it would come back as false like the 0 of
  // `pictures`.
  expect(buildFilter({ search }).search).toEqual({
    online: true,
    distance: 50,
    city: { id: 3, name: 'Lyon' },
    pictures: false,
  });
});

it('reads an older saved search', () => {
  const parameters = {
    ...{ status: '1', graduate: '[4,6]', veil: '0', origin: '0', minAge: '25', has_child: 0 },
    ...{ minHeight: '150', maxHeight: '180', noSmoke: '1', hairiness: '77' },
  };
  // `age` is absent because `minAge` came without an upper end, and 77 is no known hairiness,
  // hence null.
  expect(buildFormValueFromJson({ time: 1, title: 'Mine', parameters }, 2).criterias).toEqual({
    marital: [1],
    degree: [4, 6],
    veil: [0],
    origin: null,
    has_child: 0,
    height: [150, 180],
    noSmoke: true,
    hairiness: null,
  });
});

it('remembers the last profile that was passed over', () => {
  const info = (index: number, isRefused?: boolean) => ({ index, uuid: index + 100, isRefused });
  ListUserService.setNavigateInfo(info(0));
  ListUserService.setNavigateInfo(info(1, true));
  ListUserService.setNavigateInfo(info(2, true));
  // The mark belongs to the profile that was left: the move to 102 makes 101 the refused one.
  expect(ListUserService.getLastRefusedInfo()).toMatchObject({ uuid: 101 });

  ListUserService.setNavigateInfo(info(1));
  // Changes the index alone; the uuid stays, and so does the last refused profile.
  ListUserService.setCurrentIndex(-1);
  expect(ListUserService.getNavigateInfo()).toMatchObject({ index: -1, uuid: 101 });
  expect(ListUserService.getLastRefusedInfo()).toMatchObject({ uuid: 101 });

  // The service is one shared object, so what it remembers lasts until it is reset.
  ListUserService.reset();
  expect(ListUserService.getCurrentIndex()).toBe(-1);
  expect(ListUserService.getLastRefusedInfo().uuid).toBeUndefined();
});
