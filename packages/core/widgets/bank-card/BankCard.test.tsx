import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { render, screen } from '@testing-library/react-native';
import { BankCard } from './index.ts';

const content = { name: 'Classic', date: '12/28', cardNumber: '**** 1234' };

test.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('the %s brand writes on a card once its balance is known', async (_, wrapper) => {
  const { rerender } = await render(<BankCard content={content} />, { wrapper });
  expect(screen.queryByText('Classic')).toBeNull();
  await rerender(<BankCard content={{ ...content, amount: { value: -12.5, suffix: 'EUR', signed: true } }} />);
  for (const text of ['Classic', /-12/, '12/28', '**** 1234']) expect(screen.getByText(text)).toBeTruthy();
});
