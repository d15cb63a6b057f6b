import { round } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

const DURATION = 500;

/** Counts from one amount to the next. A whole amount is reached in whole steps. */
export const useCountedAmount = (amount: number): number => {
  const isStill = useReducedMotion();
  const [counted, setCounted] = useState(amount);
  const latest = useRef(amount);
  useEffect(() => {
    if (isStill || latest.current === amount) return undefined;
    const first = latest.current;
    const precision = Number.isInteger(amount) ? 0 : 2;
    const start = Date.now();
    const timer = setInterval(() => {
      const rest = Math.max(1 - (Date.now() - start) / DURATION, 0);
      latest.current = rest ? round(amount + (first - amount) * rest ** 3, precision) : amount;
      setCounted(latest.current);
      if (!rest) clearInterval(timer);
    }, 16);
    return () => clearInterval(timer);
  }, [amount, isStill]);
  return isStill ? amount : counted;
};
