export { TextBlockPrivacy, type TextBlockPrivacyProps } from './TextBlockPrivacy.tsx';
