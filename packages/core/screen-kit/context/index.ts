export { createContext, type SelectableContext } from './createContext.tsx';
export { useContextSelector } from './useContextSelector.ts';
