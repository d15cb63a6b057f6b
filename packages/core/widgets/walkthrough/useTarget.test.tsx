import type { BoxHandle } from '@component-factory/base';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Dimensions } from 'react-native';
import { useTarget } from './useTarget.ts';

const turn = (width: number, height: number) => act(async () => Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } }));

test('a target is measured anew when the phone is turned', async () => {
  await turn(390, 844);
  const measure = async () => ({ pageX: 0, pageY: 50, width: Dimensions.get('window').width, height: 100 });
  const box = { current: { measure } } as unknown as RefObject<BoxHandle>;
  const { result } = await renderHook(() => useTarget({ boxRef: box }, box));
  await waitFor(() => expect(result.current?.target?.width).toBe(390));
  await turn(844, 390);
  await waitFor(() => expect(result.current?.target?.width).toBe(844));
});
