import { createRoot } from 'react-dom/client';
import { Gallery } from './Gallery.tsx';

export const openGallery = (): void => {
  const root = document.getElementById('root');
  if (root) createRoot(root).render(<Gallery />);
};
