import { createRoot } from 'react-dom/client';
import { Desk } from './Desk.tsx';

export const openDesk = (): void => {
  const root = document.getElementById('root');
  if (root) createRoot(root).render(<Desk />);
};
