import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { BetType } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { CheckboxGroup } from '@/ui/controls/checkbox';
import { doNothing, Sample } from '../Sample';

export const CheckboxesPreview = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const elements = [
    { value: BetType.Ordinar, label: get('ordinar') },
    { value: BetType.Express, label: get('express') },
    { value: BetType.System, label: get('system') },
  ];
  return (
    <Sample>
      <CheckboxGroup
        title={get('bets types')}
        elements={elements}
        checked={[{ value: BetType.Express }]}
        onPress={doNothing}
        checkboxStyle={{ justifyContent: 'flex-start', marginVertical: 13 }}
      />
    </Sample>
  );
});
