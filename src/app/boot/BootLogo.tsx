import { useEffect } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Ellipse, RadialGradient, Stop, Svg } from '@/platform/svg';
import basketball from '../../../public/boot/Basketball.png';
import football from '../../../public/boot/Football.png';
import logo from '../../../public/boot/logo.png';

const LogoSize = { initial: 140, large: 180, small: 100 };
const LogoConfig = { duration: 250 };
const { width, height } = Dimensions.get('window');

/**
 * The animated logo on the boot screen. It grows and shrinks once in front of a white glow, while the pictures of two
 * balls fade out.
 */
export const BootLogo = ({ onComplete }: { onComplete: () => void }) => {
  const logoSize = useSharedValue(LogoSize.initial);
  const svgOpacity = useSharedValue(0);
  const backgroundImageOpacity = useSharedValue(1);

  useEffect(() => {
    logoSize.value = withSequence(
      withTiming(LogoSize.large, LogoConfig),
      withTiming(LogoSize.small, LogoConfig, (finished) => {
        if (finished) scheduleOnRN(onComplete);
      }),
    );
    svgOpacity.value = withSequence(withTiming(1, LogoConfig), withTiming(0, LogoConfig));
    backgroundImageOpacity.value = withTiming(0, LogoConfig);
  }, [logoSize, svgOpacity, backgroundImageOpacity, onComplete]);

  const glow = useAnimatedStyle(() => ({ opacity: svgOpacity.value }));
  const balls = useAnimatedStyle(() => ({ opacity: backgroundImageOpacity.value }));
  const size = useAnimatedStyle(() => ({ width: logoSize.value, height: logoSize.value }));

  return (
    <>
      <Animated.View style={[styles.glow, glow]}>
        <Svg width={375} height={550}>
          <RadialGradient
            id="bootGlow"
            cx="187.5"
            cy="275"
            rx="187.5"
            ry="275"
            gradientUnits="userSpaceOnUse"
          >
            <Stop stopColor="#fff" stopOpacity={0.15} />
            <Stop offset="1" stopColor="#fff" stopOpacity={0} />
          </RadialGradient>
          <Ellipse cx={187.5} cy={275} rx={187.5} ry={275} fill="url(#bootGlow)" />
        </Svg>
      </Animated.View>
      <Animated.Image source={football} style={[styles.football, balls]} />
      <Animated.Image source={basketball} style={[styles.basketball, balls]} />
      <Animated.Image source={logo} style={[styles.logo, size]} />
    </>
  );
};

const styles = StyleSheet.create({
  glow: { position: 'absolute' },
  football: { position: 'absolute', right: width / 2 - 120, bottom: height / 2 - 110 },
  basketball: { position: 'absolute', left: width / 2 - 128, top: height / 2 - 111 },
  logo: { borderWidth: 1, borderColor: '#2A2A2A', borderRadius: 25 },
});
