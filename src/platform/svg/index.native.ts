export { Circle, Defs, LinearGradient, Path, Pattern, Rect, Stop, Svg } from 'react-native-svg'
