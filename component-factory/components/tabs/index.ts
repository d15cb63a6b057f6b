export { toNearestEdge } from './reveal.ts';
export { Tab, type TabProps } from './Tab.tsx';
export { Tabs, type TabsProps } from './Tabs.tsx';
export { useTabStrip } from './useTabStrip.ts';
