import { observer } from 'mobx-react-lite';
import type { GestureResponderEvent } from 'react-native';
import { ITypeformServiceTid } from '@/account/surveys/typeform-service';
import { IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { detectSleep } from '@/platform/app-return';
import { Button, EButtonSize } from '@/ui/buttons';
import { selectIsPlaceBetDisabled, selectPressError } from '../selectors/readiness';
import { selectIsBetUnderWay, selectIsChangeUnderWay, selectIsRemovalUnderWay } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { useChangeExplanation } from './useChangeExplanation';

interface PlaceBetButtonProps {
  size?: EButtonSize;
  /**
   * Pass this for a bet on a single outcome. The button then works even while other outcomes are being added to the bet
   * slip.
   */
  outcomeId?: string;
  /** Called just before the bet is placed, for example to close the panel that contains this button. */
  onPress?: () => void;
}

/** Places a bet on the outcomes in the bet slip. If the bet can't be placed, a press shows the reason. */
export const PlaceBetButton = observer(
  ({ size = EButtonSize.M, outcomeId, onPress }: PlaceBetButtonProps) => {
    const dispatch = useAppDispatch();
    const { get } = useInject(ILocalizationServiceTid);
    const { sendEvent } = useInject(ITypeformServiceTid);
    const { reportEvent } = useInject(IAppMetricaServiceTid);
    const isDisabled = useAppSelector(selectIsPlaceBetDisabled);
    const selectIsUnsettled = outcomeId ? selectIsRemovalUnderWay : selectIsChangeUnderWay;
    const isBusy = useAppSelector((state) => selectIsBetUnderWay(state) || selectIsUnsettled(state));
    const error = useAppSelector(selectPressError);
    const explainChange = useChangeExplanation(outcomeId);

    const press = (event?: GestureResponderEvent) => {
      if (detectSleep() || explainChange(event)) return;
      if (!isDisabled) {
        sendEvent('Bet');
        void reportEvent('MAKE_BET');
        onPress?.();
        dispatch(actions.makeBet());
      }
      if (error) dispatch(actions.setBasketErrors({ errors: [error] }));
    };

    return <Button text={get('bet')} size={size} loading={isBusy} onPress={press} />;
  },
);
