import { featureWords } from '@/language/featureWords';

export const words = featureWords('account', {
  en: {
    passwordRecovery: 'Password Recovery',
    wrongSignIn: 'E-mail or password is wrong.',
    disabled: 'This account has been disabled.',
    noGoogleToken: 'Google Sign In Error - No ID token available',
  },
  es: {
    passwordRecovery: 'Contraseña olvidada',
    wrongSignIn: 'El correo o la contraseña no son correctos.',
    disabled: 'Esta cuenta está desactivada.',
    noGoogleToken: 'No se ha podido iniciar sesión con Google.',
  },
});
