export { BorderGradientVolume } from './BorderGradientVolume';
export { Button } from './Button';
export { ButtonSocialLogin, EButtonSocialLoginType } from './ButtonSocialLogin';
export { ButtonVertical, EButtonVerticalType } from './ButtonVertical';
export { EButtonSize, EButtonType } from './button-styles';
export { EIconButtonSize, IconButton } from './IconButton';
export { Loading } from './Loading';
export { EPillButtonType, PillButton } from './PillButton';
export { ERoundButtonType, RoundButton } from './RoundButton';
