import { PopUpSelect, Select, SelectBase } from '@/ui/controls/select';
import { TextComponent } from '@/ui/text';
import { doNothing, Sample } from '../Sample';

const icon = { iconName: 'BitcoinNoFill' } as const;
const prefix = { prefix: 'Prefix' };
const postfix = { postfix: 'Postfix' };
const rightText = { rightText: 'text' };
const bottomText = { bottomText: 'text' };

const rows = [
  { ...icon, ...rightText },
  { ...icon, ...postfix, ...rightText },
  { ...icon, ...prefix, ...postfix, ...rightText },
  { ...prefix, ...rightText },
  { ...postfix, ...rightText },
  { ...prefix, ...postfix, ...rightText },
  {},
  { ...icon, ...postfix },
  { ...icon, ...prefix, ...postfix },
  prefix,
  postfix,
  { ...prefix, ...postfix },
  bottomText,
  { ...icon, ...bottomText },
  { ...icon, ...postfix, ...bottomText },
  { ...icon, ...prefix, ...postfix, ...bottomText },
];

const mockData = [...Array<string>(12).fill('Label'), 'Title'].map((title) => ({
  title,
  rightText: 'text',
  onPress: doNothing,
}));

const Title = ({ text }: { text: string }) => <TextComponent text={text} size="xxl24" weightType="bold" />;

export const SelectPreview = () => (
  <Sample style={{ gap: 20 }}>
    <Title text="Select-element" />
    <Select title="Label" rightText="text" isFirst onPress={doNothing} />
    <Select title="Label" rightText="text" multipleChoice onPress={doNothing} />
    <Title text="Select-base" />
    {rows.map((row) => (
      <SelectBase key={Object.keys(row).join()} title="Label" {...row} />
    ))}
    <Title text="Pop-up select" />
    <PopUpSelect data={mockData} />
  </Sample>
);
