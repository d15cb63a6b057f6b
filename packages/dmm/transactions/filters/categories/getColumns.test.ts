import { getColumns } from './getColumns.ts';

test.each([
  [4, ['Subscriptions', 'Water, power and gas'], 358],
  [3, ['Subscriptions'], 288],
  [3, ['Telecomunicações'], 358],
  [2, ['Telecomunicações'], 288],
  [4, [], 288],
])('%i columns for %j', (columns, names, width) => {
  expect(getColumns(names, width)).toBe(columns);
});
