import type { Confirmation } from '@vantor/business-kit/credentials';
import { SecurityValidation } from '@vantor/core/security';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act } from '@testing-library/react-native';
import type * as ReactNative from 'react-native';
import type { ReceivedMessage } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatMessage } from '../../chat/ChatMessage.tsx';
import { useFlattenedMessages } from '../../chat/useFlattenedMessages.ts';

jest.mock('@vantor/core/security', () => {
  const { Text } = jest.requireActual<typeof ReactNative>('react-native');
  return { SecurityValidation: jest.fn(() => <Text>Confirm</Text>) };
});
type Kit = Parameters<typeof SecurityValidation>[0];

const Messages = () =>
  useFlattenedMessages().map((message) => <ChatMessage key={message.messageId} message={message} isSequential={false} />);

const authentication = { credentialType: 'Sms', smsMessage: '9** 318' };
const sms: ReceivedMessage['component'] = { uiComponentType: 'Authentication', authentication };
const nextFlow = { mainFlow: 'CardManagement', subFlow: 'Block' };
const security: ReceivedMessage['component'] = {
  uiComponentType: 'Security',
  security: { credentialOption: ['SmsMultiChannelPositions'], credential: '2-5-7', nextFlow },
};

/** The assistant asks for a confirmation. */
const ask = async (component: ReceivedMessage['component'], answer: object = sms, before: UnknownAction[] = []) => {
  jest.mocked(SecurityValidation).mockClear();
  const page = await openPage({
    route: 'chatbot',
    component: Messages,
    actions: [...before, ChatbotActions.pushNewBotMessage({ components: [component] })],
    answers: {
      ProcessAction: () => ({ data: { messages: [{ component: answer }] } }),
      CardManagement: ({ data }) => (data.security ? { data: { component: [answer] } } : Promise.reject(new Error('Down'))),
    },
  });
  const kit = () => jest.mocked(SecurityValidation).mock.lastCall?.[0] as Kit;
  const drawn = () => jest.mocked(SecurityValidation).mock.calls.length;
  return { ...page, kit, drawn, sent: (operation: string) => page.asked(operation).map(({ data }) => data) };
};

const result: Confirmation['result'] = {
  Sms: { userAnswer: '1234567', secondsLeftToEnableResend: 0 },
  MultiChannelPositions: { userAnswer: '482' },
  BioFaceId: { result: true, biometricGuid: 'guid' },
};

test.each([
  ['Sms', { smsMessage: '1234567' }, '1234567'],
  ['MultiChannelPositions', { multiChannelPositions: ['4', '8', '2'] }, '4-8-2'],
  ['BioFaceId', { biometricGuid: 'guid' }, undefined],
  ['None', { multiChannelPositions: [] }, undefined],
] as const)('with all answers known, the one of the confirmed type goes out, once: %s', async (credentialType, answer, credential) => {
  const action = await ask(sms);
  const confirm = action.kit().onValidate;
  await act(async () => expect(await Promise.all([1, 2].map(() => confirm({ credentialType, result })))).toEqual([true, true]));
  expect(action.sent('ProcessAction')).toMatchObject([
    { action: { type: 'Authentication', authentication: { credentialType, ...answer } } },
  ]);

  const onCard = await ask(security);
  await act(async () => onCard.kit().onValidate({ credentialType, result }));
  const [request] = onCard.sent('CardManagement');
  expect(request).toMatchObject({ nextFlow, sentText: 'Confirmar' });
  expect(request?.security).toEqual({ credentialOption: [credentialType], credential });
});

test('the first code came with the message, the next one is sent', async () => {
  const { kit, sent } = await ask(sms, { ...sms, authentication: { ...authentication, smsMessage: '9** 400' } });
  const { onGetAuthenticationDetail: getDetail } = kit();
  expect(await getDetail('Sms')).toEqual({ phoneNumber: '9** 318' });
  expect(sent('ProcessAction')).toEqual([]);
  expect(await getDetail('Sms')).toEqual({ phoneNumber: '9** 400' });
  expect(sent('ProcessAction')).toMatchObject([
    { action: { type: 'SendAuthenticationSms', sendAuthenticationSms: { credentialType: 'Sms' } } },
  ]);
});

test('what the assistant says in place of a code joins the conversation and ends the confirmation', async () => {
  const { kit, chatbot, drawn } = await ask(security, { uiComponentType: 'Text', text: { text: 'Too late' } });
  expect(await kit().onGetAuthenticationDetail('MultiChannelPositions')).toMatchObject({ multiChannelPositions: ['2', '5', '7'] });
  await act(async () => expect(await kit().onGetAuthenticationDetail('Sms')).toEqual({ phoneNumber: '' }));
  expect(chatbot().messages.at(-1)?.component).toMatchObject({ text: { text: 'Too late' } });
  const before = drawn();
  await act(async () => undefined);
  expect(drawn()).toBe(before);
});

test.each([
  [sms, { messages: [{ component: { uiComponentType: 'Text' as const } }] }],
  [security, { localSentMessageId: 'turn' }],
])('nothing can be confirmed once the customer has said something else, unless that fails', async (component, answer) => {
  const { dispatch, queryByText, kit, sent } = await ask(component);
  const isThere = () => queryByText('Confirm') !== null;
  await act(async () => dispatch(ChatbotActions.pushNewUserMessage({ localId: 'turn', label: 'Leave' })));
  expect(isThere()).toBe(false);
  expect(await kit().onValidate({ credentialType: 'Sms', result })).toBe(false); // a check of the phone's ends now
  await act(async () => dispatch(ChatbotActions.sendActionFailure({ localId: 'turn' })));
  expect(isThere()).toBe(true);
  await act(async () => dispatch(ChatbotActions.sendActionSuccess(answer)));
  expect(isThere()).toBe(false);
  expect([...sent('ProcessAction'), ...sent('CardManagement')]).toEqual([]);
});

test('what to do about a wrong number is read on while the assistant answers', async () => {
  const { kit, queryByText } = await ask(sms, { uiComponentType: 'Text', text: { text: 'Visit us' } });
  await act(async () => kit().onPressPhoneNumberIncorrect?.());
  expect(queryByText('Visit us')).not.toBeNull();
  expect([queryByText('Confirm'), queryByText('Confirm', { includeHiddenElements: true })]).toEqual([null, expect.anything()]);
});

test('beside the help about a wrong number, a late answer to another code ends nothing that has begun since', async () => {
  const { kit, chatbot } = await ask(sms, { uiComponentType: 'Text', text: { text: 'Too late' } });
  await act(async () => kit().onPressPhoneNumberIncorrect?.());
  const { length } = chatbot().messages;
  await act(async () => [1, 2].forEach(() => void kit().onGetAuthenticationDetail('Sms')));
  expect(chatbot().messages).toHaveLength(length);
});

test.each([
  [sms, 'ProcessAction', { action: { type: 'Authentication' }, operationId: 'shown' }],
  [security, 'CardManagement', { sentText: 'Confirmar', cardId: 'shown', sourceAccount: 'shown' }],
])('a code confirms what it was asked for, whatever was begun and failed since', async (component, operation, shown) => {
  const begin = (id: string) => [
    ChatbotActions.setOperationID({ operationId: id }),
    ChatbotActions.cardManagementRequest({ localId: id, sentText: id, cardId: id, sourceAccount: id }),
  ];
  const { dispatch, kit, sent } = await ask(component, sms, begin('shown'));
  await dispatch(...begin('other'), ChatbotActions.cardManagementFailure({ localId: 'other' }));
  await act(async () => [1, 2].forEach(() => void kit().onGetAuthenticationDetail('Sms')));
  expect(sent('ProcessAction').at(-1)).toMatchObject({ action: { type: 'SendAuthenticationSms' }, operationId: 'shown' });
  await act(async () => kit().onValidate({ credentialType: 'Sms', result }));
  expect(sent(operation).at(-1)).toMatchObject(shown);
});

test('a wrong number is told to the assistant, once', async () => {
  const { kit, chatbot } = await ask(sms);
  await act(async () => [1, 2].map(() => kit().onPressPhoneNumberIncorrect?.()));
  expect(chatbot().messages).toMatchObject([{ isNewMessage: false }, { isUserMessage: true }, {}]);
});
