/** Sets a page or a process to another time. Pages are given its source alone. */
export const shiftClock = (milliseconds) => {
  const { now } = Date;
  Date.now = () => now() + milliseconds;
  globalThis.Date = new Proxy(Date, {
    construct: (clock, parts, maker) => Reflect.construct(clock, parts.length > 0 ? parts : [clock.now()], maker),
  });
};
