/** A check answers whether a value passes; the message is the text key of what to say when it doesn't. */
export interface FieldCheck<Values> {
  passes(value: string, values: Values): boolean;
  message: string;
}

/** Each field's checks in order: the first that fails is the one shown. */
export type FormRules<Values> = { [Field in keyof Values]?: FieldCheck<Values>[] };

export type FormErrors<Values> = { [Field in keyof Values]?: string };

export function validate<Values extends Record<string, string>>(
  values: Values,
  rules: FormRules<Values>,
): FormErrors<Values> {
  const errors: FormErrors<Values> = {};
  for (const field of Object.keys(rules) as (keyof Values)[]) {
    const failed = rules[field]?.find((check) => !check.passes(values[field]!, values));
    if (failed) errors[field] = failed.message;
  }
  return errors;
}

const isFilled = (value: string) => value !== '';
/** What the cloud accepts is its own matter; this catches what can't be an address. */
const isAddress = (value: string) => value === '' || /^[^\s@]+@[^\s@]+\.[^\s@.]+$/.test(value);

const emailChecks = [
  { passes: isFilled, message: 'registration.emailLabel' },
  { passes: isAddress, message: 'registration.emailValid' },
];

const passwordChecks = [
  { passes: isFilled, message: 'registration.passReq' },
  { passes: (value: string) => value.length >= 6, message: 'registration.passwordLabel' },
];

export interface SignInValues extends Record<string, string> {
  email: string;
  password: string;
}

export const signInRules: FormRules<SignInValues> = { email: emailChecks, password: passwordChecks };

export interface RegistrationValues extends SignInValues {
  confirmPassword: string;
}

export const registrationRules: FormRules<RegistrationValues> = {
  email: emailChecks,
  password: passwordChecks,
  confirmPassword: [
    { passes: (value, values) => value === values.password, message: 'registration.passwordConfirm' },
    { passes: isFilled, message: 'registration.passwordConfirmReq' },
  ],
};

export interface RecoveryValues extends Record<string, string> {
  email: string;
}

export const recoveryRules: FormRules<RecoveryValues> = {
  email: [
    { passes: isAddress, message: 'registration.emailLabel' },
    { passes: isFilled, message: 'registration.emailRecover' },
  ],
};
