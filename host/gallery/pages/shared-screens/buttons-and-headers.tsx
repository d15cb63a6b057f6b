/*
 * Shows the shared headers in several variants, followed by two buttons with behaviour of their
 * own. Counter displays how many presses its DebounceButton has passed on, and Transfer takes a
 * ContinueButton through a pretend operation.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ConfirmationOperation, ContinueButton, DebounceButton, Header } from '@vantor/core/screen-kit';
import { useState } from 'react';

const DARK = { flexDirection: 'column', backgroundColor: '#1f2937' } as const;

/** Starts an operation that takes a while. */
const Transfer = () => {
  // Moves from confirm to loading on a press and to done 2000 ms later; "Start again" returns it
  // to confirm. The button's look follows from this state alone.
  const [state, setState] = useState<ConfirmationOperation>(ConfirmationOperation.confirm);
  // Counts the calls to transfer, so an operation started twice would show. "Start again" leaves
  // it as it is.
  const [count, setCount] = useState(0);
  const transfer = () => {
    setCount((before) => before + 1);
    setState(ConfirmationOperation.loading);
    setTimeout(() => setState(ConfirmationOperation.done), 2000);
  };
  const again = () => setState(ConfirmationOperation.confirm);
  return (
    <>
      <Typography>{`Transfers: ${count}`}</Typography>
      <ContinueButton
        button={{ state, onPress: transfer }}
        link={{ onPress: again, children: 'Start again', appearance: 'outline', variant: 'light' }}
      />
    </>
  );
};

const Counter = () => {
  const [count, setCount] = useState(0);
  return <DebounceButton onPress={() => setCount(count + 1)}>{`Pressed ${count} times`}</DebounceButton>;
};

/**
 * Fills the required shape of a close handler where a press needs no effect.
 */
const nothing = () => undefined;

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 16 }}>
    <Header headerTitle="Objetivos" onPressClose={nothing} />
    <Header headerTitle="Sem voltar" noBack />
    <Header headerTitle="Um título que é longo demais para a linha" endContent={<Typography>Fim</Typography>} />
    <Box styles={DARK}>
      <Header isDark headerTitle="No escuro" onPressClose={nothing} />
    </Box>
    <Counter />
    <Transfer />
  </Box>
);
