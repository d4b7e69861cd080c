export { EInputMask, EInputSize, Input } from './Input';
export { InputMessage } from './InputMessage';
export { InputSearch } from './InputSearch';
export { EPasswordComplexity } from './PasswordComplexity';
