import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button, ButtonVertical, EButtonType, PillButton } from '@/ui/buttons';
import { Filter, FilterSelect } from '@/ui/controls/chips';
import { Input } from '@/ui/controls/input';
import { SelectBig } from '@/ui/controls/select';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { NavigationTitleHeader } from '@/ui/screen';
import { doNothing, GroupTitle, Row, Sample } from '../Sample';
import { TileRow } from '../TileRow';

const betTypes: TabEntry[] = [
  { id: 'ordinar', translationLabel: 'ordinar' },
  { id: 'express', translationLabel: 'express' },
  { id: 'system', translationLabel: 'system' },
];

const lists: TabEntry[] = [
  { id: 'live', translationLabel: 'live' },
  { id: 'line', translationLabel: 'line' },
  { id: 'favorite', translationLabel: 'favorite' },
];

const tiles = [
  { key: 'history', iconName: 'NewHistoryLine', type: 'SECONDARY' },
  { key: 'withdraw', iconName: 'LineArrowUpBold', type: 'SECONDARY' },
  { key: 'top up', iconName: 'PlusLine', type: 'PRIMARY' },
] as const;

/** Texts that are long in some languages, in components with little space. */
export const AppTextsPreview = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <Sample>
      <GroupTitle text="TEXTS OF THE APP" />
      <Tabs type={ETabsType.COMMON} vm={new TabsVM(lists, 'live')} />
      <Tabs type={ETabsType.SEGMENTED} vm={new TabsVM(betTypes, 'express')} />
      <Row style={styles.pair}>
        <Button type={EButtonType.SECONDARY} text={get('cancel withdrawal')} style={styles.share} />
        <Button text={get('payment try again')} style={styles.share} />
      </Row>
      <Button text={get('contact tech support')} leftComponentName="ChatLine" />
      <TileRow>
        {tiles.map(({ key, ...tileProps }) => (
          <View key={key} style={styles.share}>
            <ButtonVertical {...tileProps} text={get(key)} onPress={doNothing} />
          </View>
        ))}
      </TileRow>
      <Row>
        <PillButton text={get('sign up')} />
        <PillButton type="SECONDARY" text={get('log in')} />
      </Row>
      <Row>
        <Filter isActive title={get('for 12 hours')} onPress={doNothing} />
        <Filter title={get('day after tomorrow')} onPress={doNothing} />
        <FilterSelect title={get('for all time')} onPress={doNothing} />
      </Row>
      <Input placeholder={get('answer to the question')} inputMessage={get('mandatory entry in Latin')} />
      <SelectBig
        title={get('there are no available payment methods')}
        description={get('there are no available payment methods. We are working on it')}
        icon="BankMethods"
        onPress={doNothing}
      />
      <NavigationTitleHeader title={get('withdrawal')} subtitle={get('ready for removal')} />
    </Sample>
  );
});

const styles = StyleSheet.create({
  pair: { flexWrap: 'nowrap', alignItems: 'stretch' },
  share: { flex: 1 },
});
