import { FlashList as NativeList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

export * from '@shopify/flash-list';

/** Puts a row among the others, which stand in their order. One that is yet to move still counts by its old place. */
const moveTo = (place: number, row: HTMLElement) => {
  row.dataset.place = String(place);
  const others = Array.from(row.parentElement?.children ?? []) as HTMLElement[];
  const next = others.find((other) => Number(other.dataset.place) > place) ?? null;
  if (row.nextElementSibling !== next) row.parentElement?.insertBefore(row, next);
};

/** A phone's screen reader goes by what it sees, a browser by the order of the elements, and the list uses a row again for another item. */
const Row = ({ index, ref, ...props }: ViewProps & { index: number; ref?: Ref<unknown> }) => {
  const row = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => row.current);
  useLayoutEffect(() => {
    if (row.current) moveTo(index, row.current);
  }, [index]);
  return <View {...props} ref={row as never} />;
};

export const FlashList = <T,>(props: FlashListProps<T> & { ref?: Ref<FlashListRef<T>> }) => (
  <NativeList CellRendererComponent={Row} {...props} />
);
