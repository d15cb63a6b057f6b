import { type ComponentType, useEffect } from 'react';

/** A component to draw instead, or whether the gap is noted on the console. */
export type CustomFallback = ComponentType<{ warningMessage: string }> | boolean;

type FallbackComponentProps = { componentProps: object; CustomFallback?: CustomFallback; warningMessage: string };

/** Stands where a component's record is missing from the theme. */
export const FallbackComponent = ({ componentProps, CustomFallback = true, warningMessage }: FallbackComponentProps) => {
  const isNoted = CustomFallback === true;
  useEffect(() => {
    if (isNoted) console.warn(warningMessage);
  }, [isNoted, warningMessage]);
  return typeof CustomFallback === 'boolean' ? null : <CustomFallback {...componentProps} warningMessage={warningMessage} />;
};
