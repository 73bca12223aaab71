import type { UnknownAction } from 'redux';

import { LengthUnit, type ApplicationState, type Side, type Utilisateur } from '@dmrdev/valtry';
import { startApp, type MemberApp } from '@dmrdev/valtry/testing/member-app';
import { toIds, type Choice } from '@/app/components/fields/choices/choosing';
import { shapeChoice, shapeRange } from '@/app/components/fields/editors/saving';
import { getDico } from '@/app/hooks/use-dictionary';
import { setLanguage } from '@/app/i18n';
import { describeMember } from '@/app/screens/profile/details/facts';

import { startServer, type RunningServer } from '../../../../../local-server/start';
import { GROUPS } from '../groups/groups';
import { FIELDS, readAnswers, toEditorProps } from './table';
import type { Asked, Question, Whom } from './types';

jest.mock('@/app/constants/brand', () => ({
  ...jest.requireActual('@/app/constants/brand'),
  isSelvane: true,
}));

let server: RunningServer;
const apps = {} as Record<Side, MemberApp>;
beforeAll(async () => {
  await setLanguage('en');
  server = await startServer();
  Object.assign(apps, { 1: startApp(server, 'his'), 2: startApp(server, 'hers') });
  for (const { dispatch, library, until } of [apps[1], apps[2]]) {
    dispatch(library.getOriginsList());
    dispatch(library.getLanguagesList());
    await until(({ origins, languages }) => origins.data?.length && languages.data?.length);
  }
  await apps[1].signIn('adam');
  await apps[2].signIn('layla');
});
afterAll(async () => {
  await Promise.all([apps[1].stop(), apps[2].stop()]);
  await server.close();
});

/** A parent, so that no question is left out for want of children. */
function getQuestions(entity: Side, whom: Whom) {
  const { origins, languages } = apps[entity].getState();
  const asked: Asked = {
    ...{ entity, partner: entity === 1 ? 2 : 1, isMan: entity === 1, hasChildren: true },
    ...{ isEnglish: true, getDico, lengthUnit: LengthUnit.Meter },
    ...{ origins: origins.data!, languages: languages.data! },
  };
  return GROUPS[whom]
    .flatMap(({ keys }) => keys)
    .flatMap((key) => {
      const question = FIELDS[key]?.[whom]?.(asked, { marital: 4, hasChild: 1 });
      return question ? { key, question } : [];
    });
}

/** What a member might confirm: the first and the last option, and the way not to answer. */
function getSamples(key: string, whom: Whom, question: Question): Choice[] {
  if (question.type === 'Range')
    return question.isSingle ? [160, 183] : [[question.max! - 11, question.max!]];
  const ids = question.data.filter(({ type }) => !type).map(({ id }) => id);
  expect(ids.length).toBeGreaterThan(1);
  if (question.type === 'Switch') return ids;
  const declined = toEditorProps(key, whom, question, getDico).bottomOption?.id;
  const singles = [...(declined ? [declined] : []), ids[0], ids.at(-1)!];
  return question.multiple ? [...singles.map((id) => [id]), ids.slice(1, 3)] : singles;
}

async function reload(
  app: MemberApp,
  load: UnknownAction,
  read: (state: ApplicationState) => Utilisateur,
) {
  const before = read(app.getState());
  app.dispatch(load);
  await app.until((state) => read(state) !== before);
  return read(app.getState());
}

const READER = { getDico, locale: 'en', unit: LengthUnit.Meter };
/** These serve the matching, and aren't put into words for a visitor. */
const NOT_AMONG_THE_DETAILS = [
  'body',
  'feel_partner_has_children',
  'readyMarry',
  'interests',
  'hobbies',
  'character_traits',
];

const sorted = (answer: unknown) => toIds(answer as Choice).sort();

test.each<[Side, Whom]>([
  [1, 'me'],
  [2, 'me'],
  [1, 'you'],
  [2, 'you'],
])(
  'side %i, about "%s": every answer is there at the next load, and others see it',
  async (entity, whom) => {
    const [app, other] = [apps[entity], apps[entity === 1 ? 2 : 1]];
    const uuid = app.getState().monprofil.monprofil.uuid!;
    const section = whom === 'me' ? 'myProfilInfo' : 'yourProfilInfo';
    const questions = getQuestions(entity, whom);
    expect(questions).not.toHaveLength(0);

    const unseen: string[] = [];
    for (const { key, question } of questions) {
      const views = new Set<string>();
      for (const sample of getSamples(key, whom, question)) {
        const value =
          question.type === 'Range' ? shapeRange(sample as number[]) : shapeChoice(key, sample);
        await app.library.updateMyProfile({ uuid, params: { [whom]: { [key]: value } } });
        const own = await reload(app, app.library.getMyProfile(uuid), (s) => s.monprofil.monprofil);
        const found = sorted(readAnswers(own[section], whom)[key]);
        expect({ key, found }).toEqual({ key, found: sorted(sample) });

        if (whom === 'you') continue;
        const seen = await reload(other, other.library.getProfil({ uuid }), (s) => s.profil.profil);
        expect(seen.myProfilInfo).toEqual(own.myProfilInfo);
        views.add(
          JSON.stringify(
            describeMember({ data: seen.myProfilInfo!, isFemale: entity === 2 }, READER),
          ),
        );
      }
      if (views.size === 1) unseen.push(key);
    }
    expect(unseen).toEqual(whom === 'me' ? NOT_AMONG_THE_DETAILS : []);
  },
);

test('a child is asked about unless there can be none', () => {
  const asks = (marital: number, hasChild?: number) =>
    Boolean(FIELDS.hasChild.me!({} as Asked, { marital, hasChild }));
  expect([asks(4), asks(1), asks(1, 0), asks(1, 1)]).toEqual([true, false, false, true]);
});

test.each(['me', 'you'] as const)('every question about "%s" stands in a group', (whom) => {
  const grouped = GROUPS[whom].flatMap(({ keys }) => keys);
  const asked = Object.keys(FIELDS).filter((key) => FIELDS[key][whom]);
  expect(asked.filter((key) => !grouped.includes(key))).toEqual([]);
});

test('every text of every question is in the dictionary', () => {
  const texts = ([1, 2] as const).flatMap((entity) =>
    (['me', 'you'] as const).flatMap((whom) =>
      getQuestions(entity, whom).flatMap(({ key, question }) => {
        const props = toEditorProps(key, whom, question, getDico);
        return Object.entries(props).filter(([name]) =>
          /label|title$|Screen|Search|^text/i.test(name),
        );
      }),
    ),
  );
  const keys = texts.filter(
    ([name, text]) => name !== 'primaryBtnTitle' && /_|{{/.test(String(text)),
  );
  expect(keys).toEqual([]);
});
