export { HeaderContainer } from './HeaderContainer.tsx';
export { HeaderContent } from './HeaderContent.tsx';
export { HeaderTitle, type HeaderTitleProps } from './HeaderTitle.tsx';
export { HeaderTitleContentArea } from './HeaderTitleContentArea.tsx';
export type { HeaderMiddleContent, HeaderSideContent } from './types.ts';
export { useActionLabels } from './useActionLabels.ts';
