import { classifyLink } from './classifyLink.ts';

test.each([
  ['https://bank.example/precario.PDF?lang=pt#page=2', 'document'],
  ['https://bank.example/search?file=a.pdf', 'webPage'],
  ['https://bank.example/pdf', 'webPage'],
  ['tvqApp://cards', 'deepLink'],
  ['QXAPP://statement.pdf', 'deepLink'],
  ['https://play.google.com/store/apps/details?id=1', 'appStore'],
  ['https://evil.example/?next=play.google.com', 'webPage'],
])('%s is a %s', (address, kind) => expect(classifyLink(address)).toBe(kind));
