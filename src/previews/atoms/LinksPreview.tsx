import { Link } from '@/ui/controls/Link';
import { Icon } from '@/ui/icon';
import { doNothing, Row, Sample } from '../Sample';

const chevron = (color: string) => <Icon name="IconChevronRight" size={16} color={color} />;

export const LinksPreview = () => (
  <Sample>
    <Row style={{ gap: 24 }}>
      <Link label="Label" right={chevron} onPress={doNothing} />
      <Link label="Label" left={chevron} onPress={doNothing} />
      <Link label="Label" />
    </Row>
  </Sample>
);
