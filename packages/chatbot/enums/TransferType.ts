/** What is asked of the transfer service. */
export const TransferType = {
  SimulationMbWay: 'SimulationMbWay',
  Simulation: 'Simulation',
  NoneOfThese: 'NoneOfThese',
} as const;
export type TransferType = (typeof TransferType)[keyof typeof TransferType];
