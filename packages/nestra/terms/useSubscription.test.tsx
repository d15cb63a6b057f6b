import { act, fireEvent, screen } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { Text } from 'react-native';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { useSubscription } from './useSubscription.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));

const Page = () => {
  const { subscribe } = useSubscription({ accountId: 4, ensureAccepted: async () => undefined, onSubscribed: () => undefined });
  return (
    <Text
      onPress={() =>
        void subscribe({ credentialType: 'None', result: { Sms: { secondsLeftToEnableResend: 0 }, MultiChannelPositions: {} } })
      }
    >
      Subscribe
    </Text>
  );
};

test('an account whose subscription may be done isn’t subscribed again, however often the customer asks', async () => {
  const SubscribeService = () => ({ data: { success: true, status: 'PROCESSING' } });
  const { asked } = await openPage({ route: NestraPaths.NESTRA_TERMS_AND_CONDITIONS, component: Page, answers: { SubscribeService } });
  for (const _press of [1, 2]) {
    await fireEvent.press(screen.getByText('Subscribe', { includeHiddenElements: true }));
    await act(() => settle(50));
  }
  expect(asked('SubscribeService')).toHaveLength(1);
});
