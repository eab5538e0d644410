import { StatusBar } from 'react-native';
import { SafeAreaView as NativeSafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

const style = { flex: 1, marginBottom: Math.min(StatusBar.currentHeight ?? 18, 18) };

export const SafeAreaView = (props: SafeAreaViewProps) => <NativeSafeAreaView style={style} {...props} />;
