export { ListTextBlockElement, type ListTextBlockElementProps } from './ListTextBlockElement.tsx';
