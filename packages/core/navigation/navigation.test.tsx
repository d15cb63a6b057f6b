import {
  NavigationContainer,
  type NavigatorScreenParams,
  useIsFocused,
  useNavigationContainerRef,
  useRoute,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useId } from 'react';
import { BackHandler, Text } from 'react-native';
import { ErrorHub } from '#errors/ErrorHub.ts';
import { type FlowNavigation, type Pages, PageStack, StandInNavigation, useFlowNavigation, useOperationLock } from './index.ts';

type Screens = {
  dashboard: { part?: string } | undefined;
  list: { text?: string } | undefined;
  detail: { id: number };
  setup: NavigatorScreenParams<Pick<Screens, 'day'>> | undefined;
  day: undefined;
  missing: undefined;
};
const routes = ['dashboard', 'list', 'detail', 'setup', 'missing'] as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const open = async (first: keyof Screens = 'dashboard') => {
  const navigations: Partial<Record<string, FlowNavigation<Screens>>> = {};
  const dashboards = new Set<string>();
  const presses: string[] = [];
  const locks: Partial<Record<string, ReturnType<typeof useOperationLock>>> = {};
  let container: ReturnType<typeof useNavigationContainerRef> | undefined;
  const Page = () => {
    const { name } = useRoute();
    const id = useId();
    if (name === 'dashboard') dashboards.add(id);
    navigations[name] = useFlowNavigation<Screens>('dashboard');
    locks[name] = useOperationLock();
    return <Text onPress={() => presses.push(name)}>{name}</Text>;
  };
  const Above = () => {
    navigations.above = useFlowNavigation<Screens>('dashboard');
    return null;
  };
  const pages: Pages<Screens> = { dashboard: () => Page, list: () => Page, detail: () => Page, day: () => Page };
  const Setup = () => <PageStack pages={pages} first="day" />;
  const Flow = () => {
    container = useNavigationContainerRef();
    return (
      <NavigationContainer ref={container}>
        <PageStack
          pages={{ ...pages, setup: () => Setup }}
          first={first}
          params={first === 'dashboard' ? { part: 'budgets' } : undefined}
          routes={first === 'dashboard' ? routes : ['list']}
        />
        <Above />
      </NavigationContainer>
    );
  };
  await render(<Flow />);
  return {
    dashboards,
    presses,
    locks,
    lock: (page: keyof Screens, use: (lock: ReturnType<typeof useOperationLock>) => void) => act(async () => use(locks[page]!)),
    on: (page: keyof Screens | 'above', use: (navigation: FlowNavigation<Screens>) => void) => act(async () => use(navigations[page]!)),
    canOpen: (page: keyof Screens, ...targets: (keyof Screens)[]) => targets.filter((target) => navigations[page]?.canOpen(target)),
    opened: () => container?.getRootState()?.routes.map(({ name, params }) => [name, params]),
  };
};
const dashboard = ['dashboard', { part: 'budgets' }];

test('pages open above each other, and an open one is gone back to', async () => {
  const { on, opened, dashboards } = await open();
  await on('dashboard', ({ navigate }) => navigate('list'));
  await on('list', ({ navigate }) => navigate('detail', { id: 1 }));
  await on('detail', ({ navigate }) => navigate('detail', { id: 2 }));
  await on('detail', ({ push }) => push('detail', { id: 3 }));
  expect(opened()).toEqual([dashboard, ['list', undefined], ['detail', { id: 2 }], ['detail', { id: 3 }]]);
  await on('detail', ({ pop }) => pop(2));
  expect(opened()).toEqual([dashboard, ['list', undefined]]);
  await on('list', ({ navigate }) => navigate('detail', { id: 4 }));
  await on('detail', ({ navigate }) => navigate('dashboard'));
  expect(opened()).toEqual([dashboard]);
  expect(dashboards.size).toBe(1);
});

test('a page gives way to another, or to that of its kind below', async () => {
  const { on, opened } = await open();
  await on('dashboard', ({ navigate }) => navigate('detail', { id: 1 }));
  await on('detail', ({ replace }) => replace('list', { text: 'tea' }));
  expect(opened()).toEqual([dashboard, ['list', { text: 'tea' }]]);
  await on('list', ({ replace }) => replace('dashboard', { part: 'accounts' }));
  expect(opened()).toEqual([['dashboard', { part: 'accounts' }]]);
});

test.each(['above', 'day'] as const)('from "%s" a page opens above the dashboard, which stays as it was', async (from) => {
  const { on, opened, dashboards } = await open();
  await on('dashboard', ({ navigate }) => navigate('setup'));
  await on(from, ({ openAboveDashboard }) => openAboveDashboard('list', { text: 'tea' }));
  expect(opened()).toEqual([dashboard, ['list', { text: 'tea' }]]);
  await on('list', ({ openSeries }) => openSeries([['list'], ['detail', { id: 1 }]]));
  expect(opened()).toEqual([dashboard, ['list', undefined], ['detail', { id: 1 }]]);
  await on('above', ({ openAlone }) => openAlone('dashboard'));
  expect(opened()).toEqual([dashboard]);
  expect(dashboards.size).toBe(1);
});

test('without a dashboard a page opens above the first', async () => {
  const { on, opened } = await open('day');
  await on('day', ({ openAboveDashboard }) => openAboveDashboard('list'));
  expect(opened()).toEqual([
    ['day', undefined],
    ['list', undefined],
  ]);
});

test('what can be opened is known, from pages within pages too', async () => {
  const { on, canOpen } = await open();
  expect(canOpen('dashboard', 'detail', 'missing', 'day')).toEqual(['detail']);
  await on('dashboard', ({ navigate }) => navigate('setup'));
  expect(canOpen('day', 'detail', 'missing', 'day')).toEqual(['detail', 'day']);
});

test('a page that has gone, or lies below, closes no other', async () => {
  const { on, opened } = await open();
  await on('dashboard', ({ navigate }) => navigate('list'));
  await on('list', ({ navigate }) => navigate('detail', { id: 1 }));
  await on('list', ({ goBack }) => goBack());
  expect(opened()).toHaveLength(3);
  await on('detail', ({ goBack, pop, replace }) => {
    goBack();
    goBack();
    pop(1);
    replace('dashboard');
  });
  expect(opened()).toEqual([dashboard, ['list', undefined]]);
});

test('a held page stays open, and what waits for it happens once, when it is in front', async () => {
  const { on, lock, locks, opened } = await open();
  const leave = jest.fn();
  await on('dashboard', ({ navigate }) => navigate('list'));
  await on('list', ({ goBack }) => {
    locks['list']?.hold();
    goBack(); // a busy phone hands over both presses before it draws
  });
  await on('list', ({ navigate }) => navigate('detail', { id: 1 }));
  await lock('list', ({ release }) => release(leave));
  await on('detail', ({ openAlone }) => openAlone('dashboard'));
  expect(opened()).toHaveLength(3);
  expect(leave).not.toHaveBeenCalled();

  await on('detail', ({ goBack }) => goBack());
  await on('list', ({ navigate }) => navigate('detail', { id: 2 }));
  await on('detail', ({ goBack }) => goBack());
  expect(leave).toHaveBeenCalledTimes(1);
  await on('list', ({ goBack }) => goBack());
  expect(opened()).toEqual([dashboard]);
});

test('the second of two quick presses on “back” reaches no page beneath', async () => {
  const listeners = new Set<() => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    const press = () => listener({ timeStamp: 0 } as never);
    listeners.add(press);
    return { remove: () => void listeners.delete(press) };
  });
  const isBackTaken = () => Array.from(listeners).at(-1)?.();
  const { on, presses } = await open();
  await pass(500);
  await on('dashboard', ({ navigate }) => navigate('list'));
  await pass(500);
  await on('list', ({ goBack }) => goBack());
  await fireEvent.press(screen.getByText('dashboard'));
  expect([presses, isBackTaken()]).toEqual([[], true]);
  await pass(500);
  await fireEvent.press(screen.getByText('dashboard'));
  expect([presses, isBackTaken()]).toEqual([['dashboard'], false]);
});

test('without its first page the flow ends', async () => {
  const postError = jest.spyOn(ErrorHub, 'postError').mockReturnValue();
  await open('missing');
  expect(postError.mock.calls[0]?.[1]).toMatchObject({ message: 'There is no page "missing"' });
});

test('pages within a page can have a navigation and a route of their own, also above all screens', async () => {
  const navigate = jest.fn();
  const Shown = () => {
    const { name, params } = useRoute();
    const navigation = useFlowNavigation<Screens>('dashboard');
    const press = () => {
      navigation.navigate('list');
      navigation.goBack();
    };
    return <Text onPress={press}>{`${name} ${JSON.stringify(params)} ${String(useIsFocused())}`}</Text>;
  };
  await render(
    <NavigationContainer>
      <StandInNavigation navigation={{ navigate }} route={{ key: 'tour', name: 'detail', params: { id: 1 } }}>
        <Shown />
      </StandInNavigation>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('detail {"id":1} true'));
  expect(navigate).toHaveBeenCalledWith('list');
});
