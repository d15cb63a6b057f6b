import { ChatbotFirebaseActionEventsCreators as actions, ChatbotFirebaseScreenEventsCreators as screens } from './index.ts';

const mockLog = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: async (name: string, event: string) => mockLog(name, JSON.parse(event)) },
}));

const event = (screen_name: string, item_type: string, eName: string) => ({ item_category: 'chatbot', screen_name, item_type, eName });

test.each([
  [actions.chat.clickSend, event('chatbot/chat', 'chatbot', 'enviar_mensagem')],
  [actions.onboarding4.clickContinue, event('chatbot/onboarding-4', 'chatbot_onboarding', 'continuar')],
  [actions.onboarding4.clickClose, event('chatbot/onboarding-4', 'chatbot', 'sair_onboarding')],
  [actions.walkthrough5.clickClose, event('chatbot/walkthrough-5', 'chatbot_walkthrough', 'fechar_walkthrough')],
  [screens.showWalkthrough5, { screen_name: 'chatbot/walkthrough-5', screen_class: 'chatbot/walkthrough-5', eName: 'screen_view' }],
])('a press tells of the page and nothing of itself', async (send, expected) => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const onPress: (press: object) => void = send;
  onPress({ nativeEvent: {} });
  await Promise.resolve();
  expect(mockLog).toHaveBeenLastCalledWith(expect.any(String), { ...expected, isPropagateToClickStream: true });
});
