import { createRoot } from 'react-dom/client';
import { launchOf } from '../launch.ts';
import { elementOf, startHost } from '../phone/startHost.tsx';
import { viewOf } from './view.ts';

/** `/gallery` has the menu; with a page in its query, as in `/gallery?page=icons&theme=SolenneDark`, that page stands alone. */
export const openGallery = async (): Promise<void> => {
  const root = createRoot(elementOf('root'));
  if (!location.search) {
    const { Gallery } = await import('./Gallery.tsx');
    return root.render(<Gallery />);
  }
  startHost(launchOf(location.search));
  const { Stage } = await import('./Stage.tsx');
  return root.render(<Stage {...viewOf(location.search)} />);
};
