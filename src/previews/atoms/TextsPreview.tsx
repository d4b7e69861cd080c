import { TextComponent } from '@/ui/text';
import { typography } from '@/ui/text/styles';
import { Row, Sample } from '../Sample';

const keysOf = <Key extends string>(steps: Record<Key, unknown>) => Object.keys(steps) as Key[];

export const TextsPreview = () => (
  <Sample>
    {keysOf(typography.size).map((size) => (
      <TextComponent key={size} text={`${size} 2.79`} size={size} position="left" />
    ))}
    <Row>
      {keysOf(typography.weightType).map((weight) => (
        <TextComponent key={weight} text={weight} size="m14" weightType={weight} />
      ))}
    </Row>
  </Sample>
);
