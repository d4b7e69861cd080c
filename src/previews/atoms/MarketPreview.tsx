import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { EMarketType, Market } from '@/markets/odd-button/Market';
import { OddsPage } from '@/sports-data/odds-age';
import { doNothing } from '../Sample';

const probability = {
  eventId: 727846,
  odd: 2.79,
  outcomeTypeId: 1102,
  tradingStatus: EventProbabilityTradingStatus.Trading,
};

export const MarketPreview = () => {
  const { callHapticFeedback } = useInject(IHapticFeedbackServiceTid);
  const thump = () => callHapticFeedback('impactHeavy');
  return (
    <OddsPage currentAt={undefined}>
      <Market
        title="W2"
        coef={probability.odd}
        type={EMarketType.COLUMN}
        status={EventStatus.Open}
        eventProbability={probability}
        onPress={doNothing}
        onPressIn={() => callHapticFeedback('impactLight')}
        onLongPress={thump}
        onPressOut={thump}
        containerStyle={styles.button}
      />
    </OddsPage>
  );
};

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 52.33,
    marginTop: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.05)',
    borderRadius: 8,
  },
});
