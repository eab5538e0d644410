import { featureWords } from '@/language/featureWords';

export const words = featureWords('account', {
  en: { wrongSignIn: 'E-mail or password is wrong.' },
  es: { wrongSignIn: 'El correo o la contraseña no son correctos.' },
});
