export { LoaderContainer } from './LoaderContainer.tsx';
export { useAnimation } from './useAnimation.ts';
