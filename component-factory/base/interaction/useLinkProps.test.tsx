import { Linking } from 'react-native';
import { useLinkProps } from './useLinkProps.ts';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

test.each(['https://example.com', 'tel:+351210000000', 'mailto:help@example.com', { href: 'https://example.com/?q=javascript:' }])(
  'opens %j',
  (link) => {
    useLinkProps(link).onPress?.();
    expect(openURL).toHaveBeenLastCalledWith(typeof link === 'string' ? link : link.href);
  },
);

test.each([
  undefined,
  '',
  ' ',
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  '\u0001javascript:x',
  'data:text/html,x',
])('no link to follow in %j', (link) => expect(useLinkProps(link)).toEqual({ hasLink: false }));
