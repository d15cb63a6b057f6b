import { NestraFirebaseActionEventsCreators as actions, NestraFirebaseScreenEventsCreators as screens } from './index.ts';

const mockLogEvent = jest.fn(async (_name: string, _event: string) => undefined);
jest.mock('../../core/bridges/hostModules.ts', () => ({
  NativeModuleFirebaseEvents: { logEventAsync: (name: string, event: string) => mockLogEvent(name, event) },
}));

const event = { item_category: 'poupar', item_type: 'nestra', isPropagateToClickStream: true };
const ofFeedback = { ...event, eName: 'enviar', screen_name: 'poupar/nestra/dar-feedback' };
const path = 'poupar/nestra/objetivo';

test.each([
  ['a choice', () => actions.feedback.send('muito_util'), 'custom_event', { ...ofFeedback, eLabel: 'muito_util' }],
  ['no choice', () => actions.feedback.send(''), 'custom_event', ofFeedback],
  [
    'a choice that is always the same, on a page without a path',
    () => actions.drawerPlansQX.seePlanPlus('x'),
    'custom_event',
    { ...event, eName: 'ver_plano_qx', eLabel: 'ver_plano_qx_plus' },
  ],
  [
    'a page',
    () => screens.timeline(),
    'screen_view',
    { screen_name: path, screen_class: path, eName: 'screen_view', isPropagateToClickStream: true },
  ],
])('an event with %s', (_, send, name, expected) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  send();
  const [[sentName, sent] = []] = mockLogEvent.mock.calls.splice(0);
  expect([sentName, JSON.parse(sent ?? '')]).toEqual([name, expected]);
});
