import { useState } from 'react';
import { EInputMask, EInputSize, EPasswordComplexity, Input, InputSearch } from '@/ui/controls/input';
import { GroupTitle, Sample } from '../Sample';

const HINT = 'Пароль должен содержать не менее 8 символов';
const ERROR = 'Неверный пароль';

export const InputPreview = () => {
  const [query, setQuery] = useState('');
  return (
    <Sample>
      <Input placeholder="Label" passwordComplexity={EPasswordComplexity.Low} />
      <Input placeholder="Label" editable={false} secure passwordComplexity={EPasswordComplexity.Medium} />
      <Input placeholder="Label" secure inputMessage={HINT} passwordComplexity={EPasswordComplexity.High} />
      <Input placeholder="Label" secure isError inputMessage={ERROR} />
      <Input placeholder="Label" size={EInputSize.S} secure />
      <Input placeholder="Label" size={EInputSize.S} secure isError inputMessage={ERROR} />
      <Input placeholder="0" size={EInputSize.S} mask={EInputMask.Amount} />
      <Input
        placeholder="0"
        size={EInputSize.S}
        mask={EInputMask.Amount}
        editable={false}
        keyboardType="numeric"
      />
      <InputSearch value={query} onChangeText={setQuery} />
      <GroupTitle text="INPUT BALANCE" />
    </Sample>
  );
};
