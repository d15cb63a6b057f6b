export { ResponsiveContextualPopup, type ResponsiveContextualPopupProps } from './ResponsiveContextualPopup.tsx';
