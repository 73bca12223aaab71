/*
 * Drives the form reducer with its real action creators, starting from an undefined state, and
 * checks that forms stay apart, that reset and destroy undo changes, and that a change without
 * effect keeps the object.
 */
import * as form from './form';

const run = (...actions: { type: string }[]) =>
  actions.reduce(form.formSlice, form.formSlice(undefined, { type: 'START' }));

const started = form.initializeForm('login', { email: 'a@b.c' });

it('keeps the values and the fields left of each form by itself', () => {
  const forms = run(started, form.touchFormFields('login', ['email']));
  const next = form.formSlice(forms, form.changeFormField('login', 'email', 'd@e.f'));
  expect(next.login).toMatchObject({ values: { email: 'd@e.f' }, touched: { email: true } });
  // `toBe` compares identity: a change to `signup`, which was never initialized, has to leave the
  // very `login` object in place.
  expect(form.formSlice(next, form.changeFormField('signup', 'entity', 2)).login).toBe(next.login);
});

it('goes back to the values it started with, and away when it is destroyed', () => {
  const changed = [started, form.changeFormField('login', 'email', undefined)];
  expect(run(...changed, form.resetForm('login')).login).toEqual({
    values: { email: 'a@b.c' },
    initial: { email: 'a@b.c' },
    touched: {},
  });
  expect(run(...changed, form.destroyForm('login'))).toEqual({});
});

it('stays the same object when a field gets the value it has', () => {
  const forms = run(started);
  expect(form.formSlice(forms, form.changeFormField('login', 'email', 'a@b.c'))).toBe(forms);
});
