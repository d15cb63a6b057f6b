/*
 * Counts how often two readers of one context are drawn while its value changes, and checks the
 * default that holds without a provider.
 */
import { act, render, screen } from '@testing-library/react-native';
import { memo, useState } from 'react';
import { Text } from 'react-native';
import { createContext, useContextSelector } from './index.ts';

type Form = { name?: string; amount?: number };

test('a reader is drawn again only for another part, also when its selector makes a record each time', async () => {
  const Context = createContext<Form>({});
  const drawn = { name: 0, record: 0 };
  // `memo` stops a redraw of `App` from reaching the readers, so the counts show the context's
  // effect alone.
  const Name = memo(() => {
    drawn.name += 1;
    return <Text>{useContextSelector(Context, ({ name }) => name) ?? 'nobody'}</Text>;
  });
  const Amount = memo(() => {
    drawn.record += 1;
    return <Text>{useContextSelector(Context, ({ amount }) => ({ amount })).amount}</Text>;
  });
  // Receives the state setter when `App` is drawn, so the test can change the value from outside.
  let change: (form: Form) => void = () => undefined;
  const App = () => {
    const [form, setForm] = useState<Form>({ name: 'Ana', amount: 1 });
    change = setForm;
    return (
      <Context.Provider value={form}>
        <Name />
        <Amount />
      </Context.Provider>
    );
  };
  await render(<App />);
  await act(async () => change({ name: 'Ana', amount: 2 }));
  screen.getByText('2');
  // The name stayed "Ana", so its reader was drawn once; the amount went from 1 to 2, so the other
  // was drawn twice.
  expect(drawn).toEqual({ name: 1, record: 2 });
  await act(async () => change({ name: 'Rui', amount: 2 }));
  screen.getByText('Rui');
  await render(<Name />);
  screen.getByText('nobody');
});
