import { round } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { MAX_LENGTH_DECIMAL } from '#constants/formLimits.ts';
import { hasEnoughBalance } from '#money/slots.ts';
import { useFundsQuestion } from '#rules/useFundsQuestion.ts';
import { selectSelectedAccount } from '#state/selectors.ts';
import { RuleAccount } from './RuleAccount.tsx';
import { RuleAmountInput } from './RuleAmountInput.tsx';
import { RuleStep } from './RuleStep.tsx';

interface RuleAmountStepProps {
  headerTitle: string;
  title: string;
  initialAmount?: number;
  /** The customer is content with the amount. */
  onContinue: () => void;
  goOn: (amount: number) => void;
}

/** Asks how much a new rule moves each time. */
export const RuleAmountStep = ({ headerTitle, title, initialAmount = 0, onContinue, goOn }: RuleAmountStepProps) => {
  const account = useSelector(selectSelectedAccount);
  const [amount, setAmount] = useState(() => round(initialAmount, MAX_LENGTH_DECIMAL));
  const askForFunds = useFundsQuestion();
  const proceed = () => {
    onContinue();
    askForFunds(amount, () => goOn(amount));
  };
  return (
    <RuleStep headerTitle={headerTitle} title={title} canGoOn={amount > 0} goOn={proceed}>
      {account && <RuleAccount account={account} />}
      <RuleAmountInput
        initialAmount={amount || undefined}
        isTooMuch={Boolean(account && !hasEnoughBalance(amount, account))}
        onChange={setAmount}
      />
    </RuleStep>
  );
};
