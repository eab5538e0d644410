import type { FormRules } from '@/design-system/form/formRules';

const isFilled = (value: string) => value !== '';
/** A rough check that finds obvious mistakes; the cloud service decides what is valid. */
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
