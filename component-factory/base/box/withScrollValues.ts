/** A measurement with the page's scroll offsets. A phone's page doesn't scroll. */
export const withScrollValues = <M extends object>(measurement: M): M & { scrollX: number; scrollY: number } => ({
  ...measurement,
  scrollX: 0,
  scrollY: 0,
});
