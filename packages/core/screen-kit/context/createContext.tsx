import { createContext as createReactContext, type Context as ReactContext, type ReactNode, useLayoutEffect, useState } from 'react';

type Source<T> = { value: T; listeners: Set<() => void> };

export type SelectableContext<T> = {
  Provider: (props: { value: T; children?: ReactNode }) => ReactNode;
  source: ReactContext<Source<T>>;
};

const createSource = <T,>(value: T): Source<T> => ({ value, listeners: new Set() });

/** A context for `useContextSelector`: a reader is drawn again only when the part that it picked is another. */
export const createContext = <T,>(defaultValue: T): SelectableContext<T> => {
  const SourceContext = createReactContext(createSource(defaultValue));

  const Provider = ({ value, children }: { value: T; children?: ReactNode }) => {
    const [source] = useState(() => createSource(value));
    source.value = value; // readers that are drawn together with the provider see the new value at once
    useLayoutEffect(() => source.listeners.forEach((changed) => changed()), [source, value]);
    return <SourceContext value={source}>{children}</SourceContext>;
  };
  return { Provider, source: SourceContext };
};
