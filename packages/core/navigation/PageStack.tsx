import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { uniq } from 'es-toolkit';
import { type ReactElement, useEffect } from 'react';
import { ErrorHub } from '#errors/ErrorHub.ts';
import { ErrorTopic } from '#errors/ErrorTopic.ts';
import type { Pages } from './FlowNavigation.ts';
import { PageFrame } from './PageFrame.tsx';

/** How pages come that don't come as usual. */
export type Presentations<ParamList> = Partial<Record<keyof ParamList, NativeStackNavigationOptions>>;

interface PageStackProps<ParamList, First extends keyof ParamList> {
  pages: Pages<ParamList>;
  /** The page that it opens with. */
  first: First;
  /** What the first page is opened with. */
  params?: ParamList[First];
  /** What else can open in it. */
  routes?: readonly (keyof ParamList)[];
  presentations?: Presentations<ParamList>;
  /** With another one the stack starts anew, though it shares pages with the last. */
  part?: string;
}

const { Navigator, Group, Screen } = createNativeStackNavigator();
const OPTIONS: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false };
const frame = ({ children }: { children: ReactElement }) => <PageFrame>{children}</PageFrame>;

/** Ends the flow as any other failure does: an empty screen would tell the customer nothing. */
const MissingPage = ({ route }: { route: string }) => {
  useEffect(() => ErrorHub.postError(ErrorTopic.FATAL, { name: 'PageStack', message: `There is no page "${route}"` }), [route]);
  return null;
};

/** Pages of a flow that open above each other. */
export const PageStack = <ParamList extends object, First extends keyof ParamList & string>({
  pages,
  first,
  params,
  routes,
  presentations,
  part,
}: PageStackProps<ParamList, First>) => {
  if (!pages[first]) return <MissingPage route={first} />;
  const screens = uniq([first, ...(routes ?? [])]).flatMap((route) => {
    const getComponent = pages[route];
    if (!getComponent) return [];
    const initialParams = route === first ? (params as object | undefined) : undefined;
    const name = String(route);
    return [<Screen key={name} name={name} getComponent={getComponent} options={presentations?.[route]} initialParams={initialParams} />];
  });
  return (
    <Navigator screenOptions={OPTIONS} screenLayout={frame}>
      <Group navigationKey={part}>{screens}</Group>
    </Navigator>
  );
};
