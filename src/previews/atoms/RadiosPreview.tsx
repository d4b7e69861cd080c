import { useState } from 'react';
import {
  CheckMarkRadioVM,
  ERadioGroupListType,
  ERadioGroupWrapperType,
  RadioGroup,
  RadioVM,
} from '@/ui/controls/radio';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';
import { Sample } from '../Sample';

const languages = [
  { id: 'ru', locale: 'ru' },
  { id: 'kz', locale: 'kz' },
] as const;

const pictures = [
  { id: 'home', label: 'Home', ImageComponent: <Icon name="Heart" size={48} color={GlobalColors.Red[50]} /> },
  {
    id: 'away',
    label: 'Away',
    ImageComponent: <Icon name="StarNew" size={48} color={GlobalColors.Yellow[50]} />,
  },
];

const cards = [
  { id: 'first', paymentTitle: '4242' },
  { id: 'second', paymentTitle: '1111' },
];

const methods = [
  { id: 'sms', valueApproveMethod: '+7 701 *** ** 67' },
  { id: 'mail', valueApproveMethod: 'a***@mail.test' },
];

export const RadiosPreview = () => {
  const [language] = useState(() => new RadioVM({ activeId: 'ru' }));
  const [picture] = useState(() => new CheckMarkRadioVM({ activeId: 'home' }));
  const [card] = useState(() => new RadioVM({ activeId: 'first' }));
  const [method] = useState(() => new RadioVM());
  return (
    <Sample>
      <RadioGroup vm={language} elements={languages} wrapperType={ERadioGroupWrapperType.Language} />
      <RadioGroup
        vm={picture}
        elements={pictures}
        label="Label"
        labelType="Big"
        listType={ERadioGroupListType.Horizontal}
        wrapperType={ERadioGroupWrapperType.Image}
      />
      <RadioGroup vm={card} elements={cards} label="Label" wrapperType={ERadioGroupWrapperType.Card} />
      <RadioGroup vm={method} elements={methods} wrapperType={ERadioGroupWrapperType.ApproveMethod} />
    </Sample>
  );
};
