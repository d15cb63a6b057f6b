import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle } from '#testing/inTheme.tsx';
import { Tooltip, type TooltipProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const isOpen = () => screen.queryByText('A cycle') !== null;

const draw = async (props: TooltipProps) => {
  const content = (
    <Tooltip.Container>
      <Tooltip.Title>A cycle</Tooltip.Title>
      <Tooltip.Description />
    </Tooltip.Container>
  );
  await render(
    <PortalProvider shouldAddRootHost={false}>
      <PortalHost name="root" />
      <Tooltip {...props} content={content}>
        <Tooltip.Trigger />
      </Tooltip>
    </PortalProvider>,
    { wrapper: inAurelle },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Mais informações' }));
  await pass(1500);
};

test('its parts find it across the portal: the close button closes', async () => {
  await draw({ closeButton: true });
  expect(isOpen()).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await pass(1000);
  expect(isOpen()).toBe(false);
});

test.each<[string, TooltipProps]>([
  ['the compact form', { inset: 's5' }],
  ['one that opens under a mouse', { triggerMode: 'hover' }],
])('%s has no close button', async (_, props) => {
  await draw({ ...props, closeButton: true });
  expect([isOpen(), screen.queryByRole('button', { name: 'Fechar' })]).toEqual([true, null]);
});
