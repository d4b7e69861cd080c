import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { RoundButton } from '@/ui/buttons';
import { NavBar, NavigationBack } from '@/ui/header';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { HeadToHead } from './HeadToHead';

interface HeadToHeadParameters {
  /** The id that the provider of the statistics uses for the match. */
  matchId: string;
}

declare module '@/ui/overlays/panel/panel-contents' {
  interface PanelParameters {
    HeadToHeadPanel: HeadToHeadParameters;
  }
}

const SPACE_ABOVE = 54;

export const HeadToHeadPanel = observer(
  ({ closePanel, matchId }: PanelContentProps & HeadToHeadParameters) => {
    const { get } = useInject(ILocalizationServiceTid);
    const { insets } = useInject(ILayoutServiceTid);
    const window = useWindowDimensions();
    const [isExpanded, setIsExpanded] = useState(false);
    const height = isExpanded ? window.height - insets.top - SPACE_ABOVE : window.height / 2;
    return (
      <View style={styles.shrinking}>
        <NavBar
          line
          leftComponent={<NavigationBack exit behavior={closePanel} />}
          centerComponent={
            <TextComponent
              text="H2H"
              size="l16"
              weightType="bold"
              color={useTokenSubTheme().Content.Primary}
            />
          }
          rightComponent={
            <RoundButton
              type="DEFAULT"
              iconName={isExpanded ? 'Collapse' : 'Expand'}
              accessibilityLabel={get(isExpanded ? 'collapse all' : 'expand all')}
              onPress={() => setIsExpanded(!isExpanded)}
            />
          }
        />
        <View style={[styles.shrinking, { height }]}>
          <HeadToHead matchId={matchId} />
        </View>
      </View>
    );
  },
);

// Let the statistics shrink to fit into the panel. Otherwise, they would push the panel's title and its close button
// out of view.
const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });
