/*
 * Collects the smaller parts of the finance screens: headers, money figures, toasts, a drawer's
 * text, a list row and an empty state. Most are static samples. The figures read their data from a
 * hook and switch privacy through the store, while the toasts walk through a failure that can be
 * retried once. Everything is rendered within `StandInNavigation`.
 */
import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { UserActions } from '@vantor/core/state';
import {
  CurrencyWithPrivacy,
  DmmNavigationListItem,
  DrawerInfoContent,
  EmptyStateBase,
  HeaderBase,
  HeaderWithoutConfirmationModal,
  InfoIconTooltip,
  useDetailsData,
} from '@vantor/dmm/components';
import { StandInNavigation } from '@vantor/core/navigation';
import { useRetryToast } from '@vantor/dmm/toasts';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

const SIZES = ['xxSmall', 'small', 'medium', 'xLarge'] as const;

const Figures = () => {
  // Both entries have the same shape, so one `map` draws them; each brings its own `onPress`,
  // which makes its whole row pressable.
  const { received, spent } = useDetailsData();
  const dispatch = useDispatch();
  const [isPrivate, setPrivate] = useState(false);
  // Sends the new mode to the store and keeps the same value locally, so that the next press can
  // send the opposite. The figures don't get the flag as a prop from here.
  const togglePrivacy = () => {
    dispatch(UserActions.updatePrivacyMode(!isPrivate));
    setPrivate(!isPrivate);
  };
  return (
    <Box styles={{ flexDirection: 'column', gap: 8 }}>
      {[received, spent].map(({ id, label, value, onPress }) => (
        <Box key={id} onPress={onPress} styles={{ justifyContent: 'space-between', alignItems: 'center' }}>
          <Typography appearance="body-100-02">{label}</Typography>
          <CurrencyWithPrivacy size="large" floatValue={value} privacyVariant="light" isReceivedSpent />
        </Box>
      ))}
      <Box styles={{ flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>
        {SIZES.map((size) => (
          <CurrencyWithPrivacy key={size} size={size} floatValue={1234.5} privacyVariant="light" />
        ))}
      </Box>
      <Box styles={{ padding: 12, backgroundColor: '#2E3641' }}>
        <CurrencyWithPrivacy size="medium" floatValue={1234.5} privacyVariant="dark" />
      </Box>
      <Button size="small" onPress={togglePrivacy}>
        Privacy
      </Button>
    </Box>
  );
};

const Toasts = () => {
  const { showToast } = useRetryToast();
  // The optional text decides which toast appears. Without it there is a retry button; with it
  // there is a second line and no button. So the first failure offers a retry, the retry shows
  // "Try again later", and the chain ends there.
  const fail = (bottomLabel?: string) =>
    showToast({
      feedbackStatus: 'error',
      label: 'We couldn’t save it',
      bottomLabel,
      showButton: !bottomLabel,
      // `fail` may refer to itself here because this callback runs only after the constant has
      // been assigned. The "Fail" button likewise calls `fail()` within an arrow function: passed
      // directly, it would receive the press event as `bottomLabel` and show no retry button.
      onRetry: () => fail('Try again later'),
    });
  return (
    <Box styles={{ gap: 12 }}>
      <Button size="small" onPress={() => fail()}>
        Fail
      </Button>
      <Button size="small" onPress={() => showToast({ feedbackStatus: 'success', label: 'Saved' })}>
        Succeed
      </Button>
    </Box>
  );
};

/**
 * The `<b>` tags are handed over as plain text within strings, not as elements, so it is up to the
 * components to interpret them. The empty state also gets separate text props, `baseProps` and
 * `boldProps`.
 */
export const Page = () => (
  <StandInNavigation>
    <Box styles={{ flexDirection: 'column', gap: 24 }}>
      <HeaderBase title="Only a title" />
      <HeaderWithoutConfirmationModal title="A title that is too long for the one line that it has" />
      <HeaderBase iconLeft contentRight={<Typography appearance="microcopy-100-02">Clear</Typography>} />
      <Figures />
      <Toasts />
      <DrawerInfoContent title="What is a cycle?" subTitle="The time <b>between two salaries</b>, from the first day to the last." />
      <DmmNavigationListItem
        divider
        startContent={{ content: <InfoIconTooltip onInfoIconPress={() => undefined} /> }}
        middleContent={{ content: <Typography appearance="body-100-02">A row</Typography> }}
        endContent={{ content: <Typography appearance="body-100-02">End</Typography> }}
      />
      <EmptyStateBase
        textBlock={{
          text: 'There is <b>nothing</b> to show',
          baseProps: { appearance: 'body-100-02' },
          boldProps: { appearance: 'body-100-03' },
        }}
      />
    </Box>
  </StandInNavigation>
);
