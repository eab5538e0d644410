import { StyleSheet, View } from 'react-native';

const blurred = { backdropFilter: 'blur(8px)' } as object;

/** The page behind an overlay, out of focus. */
export const BlurredPage = () => <View style={[StyleSheet.absoluteFill, blurred]} />;
