import { Animated } from 'react-native';
import { Circle, type CircleProps } from 'react-native-svg';

// `Animated` passes `collapsable`, which is no attribute of an SVG element in the browser.
const PlainCircle = ({ collapsable: _collapsable, ...circle }: CircleProps & { collapsable?: boolean }) => (
  <Circle {...circle} />
);

/** A circle whose line follows an animated value without being rendered again. */
export const AnimatedCircle = Animated.createAnimatedComponent(PlainCircle);
