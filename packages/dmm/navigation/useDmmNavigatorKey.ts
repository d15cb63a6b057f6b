import { Platform } from '@component-factory/base';
import { createMultiAppHook } from '@vantor/core/screen-kit';
import { useEffect, useState } from 'react';

type NavigatorKey = 'initial' | 'final';

/** Milliseconds after which an iPhone can measure the second brand's pages. */
const DELAY = 500;

const useDmmNavigatorKeyQx = () => {
  const [key, setKey] = useState<NavigatorKey>('initial');
  useEffect(() => {
    if (!Platform.is('ios')) return undefined;
    const timer = setTimeout(() => setKey('final'), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return key;
};

/** Of the navigator: with another key it starts anew. */
export const useDmmNavigatorKey = createMultiAppHook<[], NavigatorKey>({ tvq: () => 'final', qx: useDmmNavigatorKeyQx });
