import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { words } from '@/account/words';
import { useTranslate } from '@/language/useTranslate';

import { hiddenHeader, useStackDefaults } from '@/routing/headerOptions';
import { OfflineScreen } from '../offline/OfflineScreen';
import type { AuthStackParams } from '@/routing/routes';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';
import { LoginScreen } from './LoginScreen';
import { RegisterScreen } from './RegisterScreen';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator<AuthStackParams>();

export function AuthStack({ initialRoute = 'Welcome' }: { initialRoute?: keyof AuthStackParams }) {
  const t = useTranslate();
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={useStackDefaults()}>
      <Stack.Screen name="Welcome" component={WelcomeScreen} options={hiddenHeader} />
      <Stack.Screen name="Login" component={LoginScreen} options={{ title: t('registration.login') }} />
      <Stack.Screen
        name="Register"
        component={RegisterScreen}
        options={{ title: t('registration.register') }}
      />
      <Stack.Screen
        name="ForgotPassword"
        component={ForgotPasswordScreen}
        options={{ title: t(words.passwordRecovery) }}
      />
      <Stack.Screen name="OfflineScreen" component={OfflineScreen} options={hiddenHeader} />
    </Stack.Navigator>
  );
}
