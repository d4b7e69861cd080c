import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useAnnouncement } from '@/platform/announcement';
import { isAndroid } from '@/platform/operating-system';
import { Text } from '@/platform/text';
import { Icon } from '@/ui/icon';
import { EShadowViewTypes, ShadowView } from '@/ui/shadow';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { PressShield } from '@/ui/touchable/PressShield';
import { useDialog } from '../useDialog';
import {
  type EToolTipPointerPosition,
  getTooltipPointerPosition,
  getTooltipPosition,
  type IToolTipPosition,
  TOOLTIP,
} from './placement';
import { IToolTipVMTid } from './tool-tip-vm';

interface BubbleProps {
  title: string;
  position: IToolTipPosition;
  pointerPosition: EToolTipPointerPosition;
}

const Bubble = observer(({ title, position, pointerPosition }: BubbleProps) => {
  const { close } = useInject(IToolTipVMTid);
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getToolTipStyle(tokens);
  const { width } = useWindowDimensions();
  const [text, setText] = useState<{ width: number; height: number }>();
  // iPhones read the hint themselves, because `useDialog` focuses it.
  useAnnouncement(isAndroid ? title : undefined);

  const pointer = getTooltipPointerPosition(text?.width ?? 0, text?.height)[pointerPosition];
  const tooltipPosition = getTooltipPosition(text?.width ?? 0, position, pointer, text?.height)[
    pointerPosition
  ];
  return (
    <Touchable
      ref={useDialog(close)}
      style={styles.pressableBG}
      onPress={close}
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={get('close')}
    >
      {/* Make this view as wide as the window, because near the right edge the text would have too little room
          and wrap. */}
      <View style={[styles.mainContainer, tooltipPosition, { width }, !text && styles.unmeasured]}>
        <ShadowView type={EShadowViewTypes.Elevation4ptBadges} extraStyles={styles.toolTipContainer}>
          <Text
            style={[styles.title, { maxWidth: width - 4 * TOOLTIP.pH }]}
            onLayout={({ nativeEvent }) => setText(nativeEvent.layout)}
          >
            {title}
          </Text>
          <Icon
            name="ToolTipArrow"
            color={tokens.Surface.AccentSecondary}
            style={[
              styles.pointerIcon,
              pointer,
              { transform: [{ rotate: TOOLTIP.direction[pointerPosition] }] },
            ]}
          />
        </ShadowView>
      </View>
    </Touchable>
  );
});

/** Shows a short hint with an arrow to the button that the user has pressed. Any further press closes the hint. */
export const ToolTip = observer(() => {
  const { title, position, pointerPosition } = useInject(IToolTipVMTid);
  if (!title || !pointerPosition || !position) return null;
  return (
    <>
      <Bubble title={title} position={position} pointerPosition={pointerPosition} />
      <PressShield />
    </>
  );
});

const getToolTipStyle = makeStyleSheetFromTheme(({ Surface, Content }) => ({
  // `zIndex` draws the tooltip above any open `Modal` or `BottomPanel`.
  pressableBG: { ...StyleSheet.absoluteFill, zIndex: 2, cursor: 'auto' },
  mainContainer: { position: 'absolute', alignItems: 'flex-start' },
  unmeasured: { opacity: 0 },
  toolTipContainer: {
    paddingVertical: TOOLTIP.pV,
    paddingHorizontal: TOOLTIP.pH,
    borderRadius: 4,
    backgroundColor: Surface.AccentSecondary,
  },
  title: {
    fontSize: 12,
    fontWeight: '500',
    fontStyle: 'normal',
    lineHeight: TOOLTIP.lH,
    color: Content.Inverse,
  },
  pointerIcon: { position: 'absolute' },
}));
