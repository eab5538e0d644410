import { validate } from '@/design-system/form/formRules';

import { recoveryRules, registrationRules, signInRules } from './signInRules';

const texts = 'registration.';

test.each([
  [
    { email: '', password: '' },
    { email: 'emailLabel', password: 'passReq' },
  ],
  [
    { email: 'ada', password: '12345' },
    { email: 'emailValid', password: 'passwordLabel' },
  ],
  [{ email: 'ada@velora.example', password: '123456' }, {}],
])('signing in with %j', (values, errors) => {
  const expected = Object.fromEntries(Object.entries(errors).map(([field, key]) => [field, texts + key]));
  expect(validate(values, signInRules)).toEqual(expected);
});

test('a confirmation is compared before it is missed', () => {
  const typed = { email: 'ada@velora.example', password: 'secret-1', confirmPassword: '' };
  expect(validate(typed, registrationRules)).toEqual({ confirmPassword: `${texts}passwordConfirm` });
  expect(validate({ ...typed, password: '' }, registrationRules).confirmPassword).toBe(
    `${texts}passwordConfirmReq`,
  );
});

test('recovering without an address asks for the registered one', () => {
  expect(validate({ email: '' }, recoveryRules)).toEqual({ email: `${texts}emailRecover` });
  expect(validate({ email: 'ada@' }, recoveryRules)).toEqual({ email: `${texts}emailLabel` });
});
