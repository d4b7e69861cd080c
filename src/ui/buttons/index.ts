// `ButtonSocialLogin` isn't exported here, so that it loads after the first screen. Import it from its own file.
export { BorderGradientVolume } from './BorderGradientVolume';
export { Button } from './Button';
export { ButtonVertical, EButtonVerticalType } from './ButtonVertical';
export { buttonSizes, EButtonSize, EButtonType } from './button-styles';
export { EIconButtonSize, IconButton } from './IconButton';
export { Loading } from './Loading';
export { EPillButtonType, PillButton } from './PillButton';
export { ERoundButtonType, RoundButton } from './RoundButton';
export { useChangeButtonOpenKeyboardStyle } from './useChangeButtonOpenKeyboardStyle';
