import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

interface TitleHeaderProps {
  title: string;
  subtitle?: string;
  additionalTitle?: string;
}

/** A large page title with up to two lines of text below it. */
export const TitleHeader = observer(({ title, subtitle, additionalTitle }: TitleHeaderProps) => {
  const { Content } = useTokenSubTheme();
  return (
    <View style={styles.column}>
      <TextComponent
        text={title}
        size="xxl24"
        weightType="bold"
        height="xl"
        color={Content.Primary}
        textStyle={styles.text}
      />
      {!!subtitle && (
        <TextComponent
          text={subtitle}
          size="m14"
          weightType="regular"
          height="m"
          color={Content.Secondary}
          textStyle={styles.text}
          style={styles.subtitle}
        />
      )}
      {!!additionalTitle && (
        <TextComponent
          text={additionalTitle}
          size="m14"
          weightType="semibold"
          height="m"
          color={Content.Primary}
          textStyle={styles.text}
          style={styles.additionalTitle}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  text: { textAlign: 'center' },
  subtitle: { marginTop: 8 },
  additionalTitle: { marginTop: 4 },
});
