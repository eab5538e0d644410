import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

export const BlurredPage = () => <BlurView intensity={24} style={StyleSheet.absoluteFill} />;
