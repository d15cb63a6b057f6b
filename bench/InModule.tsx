import { PageStack } from '@vantor/core/navigation';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { ModuleProviders, PageLayers } from '../app/ModuleProviders.tsx';

const USER = { company: 'TVQ', language: 'PT' };

interface InModuleProps {
  store: Store;
  children: ReactNode;
}

/** What a flow draws, with all that the module has around it, over a store of its own. */
export const InModule = ({ store, children }: InModuleProps) => {
  const [StoreProvider] = useState(() => (props: { children: ReactNode }) => <Provider store={store} {...props} />);
  return (
    <ModuleProviders userInfo={USER} StoreProvider={StoreProvider}>
      <PageLayers>{children}</PageLayers>
    </ModuleProviders>
  );
};

export const PageInModule = ({ store, page }: { store: Store; page: ComponentType }) => (
  <InModule store={store}>
    <PageStack first="page" pages={{ page: () => page }} />
  </InModule>
);
