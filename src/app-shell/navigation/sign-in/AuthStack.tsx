import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useStackDefaults } from '../headerOptions';
import { OfflineScreen } from '../offline/OfflineScreen';
import type { AuthStackParams } from '../routes';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';
import { LoginScreen } from './LoginScreen';
import { RegisterScreen } from './RegisterScreen';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator<AuthStackParams>();

const hidden = { headerShown: false, headerTransparent: true };
const titled = (title: string) => ({ headerShown: true, headerTransparent: false, title });

export function AuthStack({ initialRoute = 'Welcome' }: { initialRoute?: keyof AuthStackParams }) {
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={useStackDefaults()}>
      <Stack.Screen name="Welcome" component={WelcomeScreen} options={hidden} />
      <Stack.Screen name="Login" component={LoginScreen} options={titled('Login')} />
      <Stack.Screen name="Register" component={RegisterScreen} options={titled('Register')} />
      <Stack.Screen
        name="ForgotPassword"
        component={ForgotPasswordScreen}
        options={titled('Password Recovery')}
      />
      <Stack.Screen name="OfflineScreen" component={OfflineScreen} options={hidden} />
    </Stack.Navigator>
  );
}
