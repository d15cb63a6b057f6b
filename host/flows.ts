/** What the module can be opened with, by the host's codes. */
export const FLOWS: Readonly<Record<string, string>> = {
  R153: 'Finance manager',
  R275: '… accounts of other banks',
  R165: '… spending in detail',
  R271: '… assign a category',
  R272: '… assign tags',
  R285: '… budget',
  R139: 'Assistant',
  R154: 'Savings vaults',
  R167: '… one vault',
  R100000: 'Bridge test page',
};
