import { render, renderHook } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Text } from 'react-native';
import { useCodedText } from '#texts/useCodedText.ts';
import { ButtonsGrid } from './ButtonsGrid.tsx';
import { getCategoryIcon } from './getCategoryIcon.tsx';

test('a category has its own picture, and any other code that of none', () => {
  const pictures = Array.from({ length: 16 }, (_, code) => getCategoryIcon(code).source);
  expect(new Set(pictures).size).toBe(16);
  expect([undefined, 16, -1, 1.5, '7'].map((code) => getCategoryIcon(code).source === pictures[0])).not.toContain(false);
});

test.each([
  [4, [4]],
  [5, [2, 2, 1]],
  [9, [3, 3, 3]],
])('%d chips stand in rows of %j', async (count, rows) => {
  const buttons = Array.from({ length: count }, (_, index) => <Text key={index}>Chip</Text>);
  const { getAllByText, rerender, queryByText } = await render(<ButtonsGrid buttons={buttons} />);
  const found = getAllByText('Chip').map(({ parent }) => parent);
  expect([...new Set(found)].map((row) => found.filter((other) => other === row).length)).toEqual(rows);
  await rerender(<ButtonsGrid buttons={buttons} hideButtons />);
  expect(queryByText('Chip')).toBeNull();
});

test('a code that has no text gives none', async () => {
  const i18n = createInstance();
  const chatbot = { viewBalance: { Loan: { installment: 'Prestação' } } };
  await i18n.init({ lng: 'pt', resources: { pt: { translation: { chatbot } } } });
  const wrapper = ({ children }: { children: ReactNode }) => <I18nextProvider i18n={i18n}>{children}</I18nextProvider>;
  const { result } = await renderHook(useCodedText, { wrapper });
  const codes = ['.Loan.installment', '.Loan.installmentDetail', '.Boat.installment'] as const;
  expect(codes.map((code) => result.current(`chatbot.viewBalance${code}`))).toEqual(['Prestação', undefined, undefined]);
});
