export { type AnchorOrigin, ContentArea, ContentElement, type FloatingContent, FloatingPositioner } from './FloatingPositioner.tsx';
export { Sticker, type StickerProps } from './Sticker.tsx';
