import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** What a page shares with its header. */
type HeaderAnimation = {
  /** How far the page is scrolled; its scroll handler writes it. */
  scrollY: SharedValue<number>;
  title: string;
  setTitle: (title: string) => void;
};

const HeaderAnimationContext = createContext<Partial<HeaderAnimation>>({});

export const HeaderAnimationProvider = ({ children }: { children?: ReactNode }) => {
  const scrollY = useSharedValue(0);
  const [title, setTitle] = useState('');
  const shared = useMemo(() => ({ scrollY, title, setTitle }), [scrollY, title]);
  return <HeaderAnimationContext value={shared}>{children}</HeaderAnimationContext>;
};

/** Empty on a page without the provider. */
export const useHeaderAnimationContext = (): Partial<HeaderAnimation> => useContext(HeaderAnimationContext);
