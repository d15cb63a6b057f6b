export { AdditionalInfo, type AdditionalInfoProps } from './AdditionalInfo.tsx';
export { InputTextBlockV1, type InputTextBlockV1Props } from './InputTextBlockV1.tsx';
