export { classifyLink, isPdf, type LinkKind } from './classifyLink.ts';
export { getIconType } from './getIconType.ts';
export { useOpenLink } from './useOpenLink.tsx';
