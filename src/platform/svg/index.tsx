export { Ellipse, Line, LinearGradient, Path, RadialGradient, Stop, Svg } from 'react-native-svg';
