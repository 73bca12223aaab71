/*
 * Keeps the saved searches of all members in one array inside the closure of the area, so they
 * last no longer than the running process. Each route acts for the member of the request. Creating
 * and updating share `read`, which turns the body into stored fields, while updating and deleting
 * share `find`, which looks a search up by id and owner together. Replies to listing and updating
 * go through `filterReply`, which drops the owner and adds the profession's name.
 */
import { Refusal } from '../http/refusal';
import { numbers } from '../world/answers';
import { findProfession } from '../world/professions';
import { say } from '../world/texts';
import { utc } from '../world/time';
import { done, type Area } from './area';

interface Filter {
  id: number;
  owner: number;
  title: string;
  search: unknown;
  criteria_fields: { profession?: number };
  created_at: string;
  updated_at: string;
}

type Sent = { Body: { title?: string; search?: unknown; criteria_fields?: unknown } };
type One = { Params: { id: string } };

/** Searches that a member keeps. */
export const filterArea: Area = (app, world) => {
  const filters: Filter[] = [];
  // Another member's search gives the same 404 as an id that does not exist.
  const find = (owner: number, id: string): Filter => {
    const filter = filters.find((one) => one.id === Number(id) && one.owner === owner);
    if (!filter) throw new Refusal(404, 'error_try_again');
    return filter;
  };
  // Fields left out of the body get defaults, so an update replaces title, search and criteria as
  // a whole: a PUT without `title` stores an empty title.
  const read = ({ title = '', search = {}, criteria_fields = {} }: Sent['Body']) => ({
    title,
    search: numbers(search),
    criteria_fields: numbers(criteria_fields) as Filter['criteria_fields'],
    updated_at: utc(new Date()),
  });

  app.get('/v4/filter/list', ({ member }) => ({
    FILTERS: filters.filter(({ owner }) => owner === member.uuid).map(filterReply),
  }));
  app.post<Sent>('/v4/filter', ({ member, body }) => {
    const created_at = utc(new Date());
    filters.push({ id: world.nextId(), owner: member.uuid, created_at, ...read(body) });
    return done(say(member.language, 'saved'));
  });
  // The owner in the path is not consulted; the member of the request decides whose search it is.
  app.put<One & Sent>('/v4/filter/:owner/:id', ({ member, params, body }) => {
    const filter = Object.assign(find(member.uuid, params.id), read(body));
    return { ...done(say(member.language, 'saved')), FILTER: filterReply(filter) };
  });
  app.delete<One>('/v4/filter/:owner/:id', ({ member, params }) => {
    // `find` throws before `splice` runs, so `indexOf` cannot yield -1 here, which would remove
    // the last search.
    filters.splice(filters.indexOf(find(member.uuid, params.id)), 1);
    return done(say(member.language, 'searchDeleted'));
  });
};

/** The app has no list of professions to name one by. */
function filterReply({ owner: _owner, ...filter }: Filter) {
  // A profession of 0 or none leaves `translation` an empty object.
  const { profession } = filter.criteria_fields;
  return { ...filter, translation: profession ? { profession: findProfession(profession) } : {} };
}
