import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { SettingItems } from '@/ui/blocks/SettingItem';
import { SettingIcon, SettingsCard } from '@/ui/blocks/SettingsCard';
import { createToggle } from '@/ui/controls/toggle';
import { GlobalColors } from '@/ui/theme';
import { doNothing, Sample } from '../Sample';

export const SettingsPreview = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <Sample>
      <SettingsCard
        label={get('all settings')}
        icon={<SettingIcon backgroundColor={GlobalColors.Green[60]} iconName="CouponLine" />}
        settingItems={
          <SettingItems
            items={[
              { title: 'pass verification', subtitle: '+7 701 123-45-67' },
              { title: 'coupon setup', iconName: 'CouponLine', press: doNothing },
              {
                title: 'quick bet',
                subtitle: get('quick bet description two'),
                toggle: createToggle(true, doNothing),
              },
            ]}
          />
        }
      />
    </Sample>
  );
});
