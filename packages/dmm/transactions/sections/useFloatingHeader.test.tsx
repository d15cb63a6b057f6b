import { act, render, screen } from '@testing-library/react-native';
import Animated from 'react-native-reanimated';
import { useFloatingHeader } from './useFloatingHeader.ts';

const open = async () => {
  let header: ReturnType<typeof useFloatingHeader> | undefined;
  const Header = ({ isHeld }: { isHeld: boolean }) => {
    header = useFloatingHeader(isHeld);
    return <Animated.View testID="header" style={header.style} />;
  };
  const { rerender } = await render(<Header isHeld />);
  return {
    release: async () => {
      await rerender(<Header isHeld={false} />);
      await act(async () => header?.reset());
    },
    scroll: (y: number) =>
      act(async () => {
        header?.follow(y);
        jest.advanceTimersByTime(300);
      }),
  };
};
const look = () => screen.getByTestId('header').props.jestAnimatedStyle;
const movedBy = (translateY: number) => ({ value: { transform: [{ translateY }] } });

test('it knows where the list is, also after it was held: a list that gets shorter brings it back', async () => {
  jest.useFakeTimers();
  const { release, scroll } = await open();
  await scroll(800);
  await release();
  await scroll(157);
  expect(look()).toEqual(movedBy(0));
  await scroll(300);
  expect(look()).toEqual(movedBy(-120));
});
