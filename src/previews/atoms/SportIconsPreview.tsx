import { observer } from 'mobx-react-lite';
import { ESportsCodes } from '@/api/sports-codes';
import { SportIcon } from '@/ui/sport-icon';
import { useTokenSubTheme } from '@/ui/theme';
import { doNothing, Row, Sample } from '../Sample';

const { FOOTBALL, TENNIS, BASKETBALL, ICE_HOCKEY } = ESportsCodes;

export const SportIconsPreview = observer(() => {
  const { Content } = useTokenSubTheme();
  return (
    <Sample>
      <Row>
        {[FOOTBALL, TENNIS, BASKETBALL, ICE_HOCKEY, undefined].map((code) => (
          <SportIcon key={code ?? 'unknown'} code={code} size={24} color={Content.Primary} />
        ))}
      </Row>
      <Row>
        <SportIcon code={FOOTBALL} name={100} title="Football" isActive hasBackground onPress={doNothing} />
        <SportIcon code={TENNIS} name={101} title="Tennis" hasBackground onPress={doNothing} />
      </Row>
    </Sample>
  );
});
