import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { HomeNavigatorScreenName, INavigationServiceTid } from '@/core/navigation';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

const { Storybook } = HomeNavigatorScreenName;

/** A button that opens the component gallery, and closes it again. */
export const DevComponent = observer(() => {
  const navigation = useInject(INavigationServiceTid);
  const { Content } = useTokenSubTheme();
  const press = () => {
    if (navigation.currentRoute?.name === Storybook) navigation.goBack();
    else navigation.navigate(Storybook);
  };
  return (
    <Touchable role="button" aria-label="Component gallery" height={32} width={32} fades onPress={press}>
      <Icon name="Bug" size={16} color={Content.Ghost} style={{ padding: 8 }} />
    </Touchable>
  );
});
