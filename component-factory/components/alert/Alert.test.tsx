import { getThemeColor } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Linking } from 'react-native';
import { Button } from '#button/index.ts';
import { inAurelle, inSolenne, styleOf } from '#testing/inTheme.tsx';
import { Alert, AlertSimple, type AlertSimpleProps } from './index.ts';

const alignmentOf = () => styleOf(screen.root!).alignItems;

test.each<[AlertSimpleProps, string]>([
  [{ text: 'Text' }, 'center'],
  [{ title: 'Title', text: 'Text' }, 'flex-start'],
  [{ text: 'Text', iconPosition: 'top' }, 'flex-start'],
])('%j has its icon at %s', async (props, alignment) => {
  await render(<AlertSimple {...props} />, { wrapper: inAurelle });
  expect(alignmentOf()).toBe(alignment);
});

test('an iPhone, which doesn’t watch live regions, is told a warning that appears', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const { rerender } = await render(<AlertSimple title="Note" text="All is well" />, { wrapper: inAurelle });
  await rerender(<AlertSimple severity="warning" title="Too many" text="Take one off" />);
  await rerender(<Alert type="warning" words="Not yet" />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Too many', 'Take one off', 'Not yet']);
});

test('an inline link ends the text and opens its address', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await render(<AlertSimple text="No code?" linkProps={{ inline: true, middleContent: 'Call us', link: 'tel:123' }} />, {
    wrapper: inAurelle,
  });
  expect(screen.getByText('No code? Call us')).toBeTruthy();
  await fireEvent.press(screen.getByText('Call us'));
  expect(open).toHaveBeenCalledWith('tel:123');
});

test('its buttons look as the theme says for their places', async () => {
  const buttons = ['Later', 'Retry'].map((label) => <Button key={label}>{label}</Button>);
  await render(<AlertSimple text="Failed" buttons={buttons} />, { wrapper: inAurelle });
  const fills = ['Later', 'Retry'].map((name) => styleOf(screen.getByRole('button', { name })).backgroundColor);
  expect(fills).toEqual(['transparent', getThemeColor('color_02.100', Aurelle.palette)]);
});

test('a type that the brand lacks draws nothing', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const hint = <AlertSimple severity="hint" text="Text" />;
  await render(hint, { wrapper: inAurelle });
  expect(screen.toJSON()).toBeNull();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('type: hint'));
  await render(hint, { wrapper: inSolenne });
  expect(screen.getByText('Text')).toBeTruthy();
});
