import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { BasketOutcome } from '@/api/models/basket';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { BetCoefficient } from '@/markets/bet-coefficient/BetCoefficient';
import { isIOS } from '@/platform/operating-system';
import { selectSport } from '@/sports-data/reference/selectors';
import { type EOddChange, Icon, SPORTS_ICON_BACKGROUND_COLOR_MAP } from '@/ui/icon';
import { SportIcon } from '@/ui/sport-icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { SlipOdds } from '../SlipOdds';
import { getIsEventEnded, getIsEventPending } from '../vocabulary/outcome-status';

interface BetCardChampionshipProps {
  outcome: BasketOutcome;
  fullOutcomeName: string;
  mode?: EOddChange;
}

/**
 * Despite its name, shows no championship, but the name and odd of the outcome. A lock means that bets on it aren't
 * accepted.
 */
export const BetCardChampionship = observer(
  ({ outcome, fullOutcomeName, mode }: BetCardChampionshipProps) => {
    const { status, event, probability } = outcome;
    const { sportId } = event.tournament;
    const { Content } = useTokenSubTheme();
    const styles = getStyleBetCardChampionship();
    const code = useAppSelector((state) => selectSport(state, sportId)?.code);
    const colors = SPORTS_ICON_BACKGROUND_COLOR_MAP;
    const { get } = useInject(ILocalizationServiceTid);
    const hasEnded = getIsEventEnded(event.status, probability.tradingStatus);
    const isLocked = hasEnded || getIsEventPending(status, event.status, probability.tradingStatus);
    return (
      <View style={styles.row}>
        {isLocked && (
          <View
            // Phones would remove this view together with its label.
            collapsable={false}
            // On Android, the label would no longer belong to the text of the card.
            accessible={isIOS}
            role="img"
            aria-label={get(hasEnded ? 'ended' : 'title_bet suspended')}
          >
            <Icon name="Lock" size={16} color={Content.Secondary} />
          </View>
        )}
        <SportIcon code={code} name={sportId} size={12} color={colors[sportId] ?? colors[0]} />
        <TextComponent
          text={fullOutcomeName}
          size="m14"
          weightType="bold"
          height="m"
          position="left"
          color={isLocked ? Content.Secondary : Content.Primary}
          style={styles.title}
        />
        <SlipOdds>
          <BetCoefficient odd={probability.odd} mode={mode} isEventClosed={isLocked} />
        </SlipOdds>
      </View>
    );
  },
);

const getStyleBetCardChampionship = makeStyleSheetFromTheme(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, minWidth: 0 },
}));
