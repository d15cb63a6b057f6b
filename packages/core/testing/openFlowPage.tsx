import type { inAurelle } from '@component-factory/components/testing';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { FlowNavigation } from '#navigation/index.ts';
import { Surroundings } from './inFlow.tsx';
import type { Answers } from './playNetwork.ts';
import { runFlow, type TestedFlow } from './runFlow.ts';

export interface OpenedPage<ParamList, Route extends keyof ParamList> {
  route: Route;
  component: ComponentType;
  params?: ParamList[Route];
  /** They make the state that the page opens with. */
  actions?: UnknownAction[];
  /** Without them the flow's workers rest: the test itself dispatches what they would. */
  answers?: Answers;
  /** In place of functions that only note their calls. */
  navigation?: Partial<FlowNavigation<ParamList>>;
  brand?: typeof inAurelle;
}

const { Navigator, Screen } = createNativeStackNavigator();
const OPTIONS = { headerShown: false };

const noteCalls = () => ({
  navigate: jest.fn(),
  push: jest.fn(),
  openAboveDashboard: jest.fn(),
  openSeries: jest.fn(),
  openAlone: jest.fn(),
  replace: jest.fn(),
  goBack: jest.fn(),
  pop: jest.fn(),
});

/** Opens one page of a flow. Answers what is drawn, the calls of its navigation, and the flow below. */
export const openFlowPage = async <Name extends string, State, ParamList extends object, Route extends keyof ParamList & string>(
  tested: TestedFlow<Name, State>,
  { route, component, params, actions, answers, navigation, brand }: OpenedPage<ParamList, Route>,
) => {
  const flow = runFlow(tested, answers, actions);
  const calls = noteCalls();
  const view = await render(
    <Surroundings store={flow.store} navigation={{ ...calls, ...navigation }} wrapper={brand}>
      <Navigator screenOptions={OPTIONS}>
        <Screen name={route} component={component} initialParams={params as object | undefined} />
      </Navigator>
    </Surroundings>,
  );
  const { dispatch: change, ...rest } = flow;
  const dispatch = async (...list: UnknownAction[]): Promise<void> => {
    await act(async () => change(...list));
  };
  return { ...view, ...calls, ...rest, dispatch };
};
