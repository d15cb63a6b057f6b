import { Box, type StyleRecord, type SxColor, useValueChangeReaction } from '@component-factory/base';
import {
  HeaderTitle,
  type HeaderTitleProps,
  SegmentedProgressBar,
  type SegmentedProgressBarHandle,
  useActionLabels,
} from '@component-factory/components';
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenReaderOn } from '#screen-kit/hooks/index.ts';
import { PlaceControl } from '@component-factory/components/place-control';
import { Entrance } from './Entrance.tsx';
import { OnboardingContext } from './OnboardingContext.ts';
import { SlideTouchArea } from './SlideTouchArea.tsx';

export type OnboardingSlideItem = {
  component: ReactNode;
  /** Stands below what takes the taps. */
  footer?: ReactNode;
  title?: string;
};

export type OnboardingProps = {
  slides: readonly OnboardingSlideItem[];
  /** Milliseconds until the next slide comes. */
  screenTime?: number;
  /** Where slides come from: "right", else from below. */
  slideAnimation?: string;
  /** On every slide, or on all but the first. */
  showBackButton?: boolean | 'allSlides' | 'hideOnFirst';
  /** Back from the first slide. */
  onBack?: () => void;
  onClose?: (index: number) => void;
  /** In place of the usual cross. */
  endContent?: HeaderTitleProps['endContent'];
  /** In place of the slide's title. */
  middleContent?: HeaderTitleProps['middleContent'];
  /** Told of the first slide, too. */
  onChange?: (index: number) => void;
  /** The last slide has had its time. */
  onSegmentedProgressFinish?: () => void;
  /** A tap that would lead on from the last slide. */
  onLastSlideRightPress?: () => void;
  fixedFooter?: ReactNode;
  /** Below the slides; it takes the same taps. */
  touchableArea?: ReactNode;
  /** Else a screen that is returned to begins with the first slide. */
  disableResetOnFocus?: boolean;
  disableScroll?: boolean;
  styleFlatList?: StyleRecord;
  styleSegmentedProgressBar?: StyleRecord;
  /** Of the time that has passed. */
  stepperBackgroundColor?: SxColor;
};

const SCREEN_TIME = 5000;

/** Slides that follow each other as stories do. With a screen reader they wait for the customer. */
export const Onboarding = ({
  slides,
  screenTime = SCREEN_TIME,
  slideAnimation,
  showBackButton = false,
  onBack,
  onClose,
  endContent,
  middleContent,
  onChange,
  onSegmentedProgressFinish,
  onLastSlideRightPress,
  fixedFooter,
  touchableArea,
  disableResetOnFocus = false,
  disableScroll = false,
  styleFlatList,
  styleSegmentedProgressBar,
  stepperBackgroundColor = 'color_02.200',
}: OnboardingProps) => {
  const last = slides.length - 1;
  const [index, setIndex] = useState(0);
  /** It may go before the finger does, which isn't told then. */
  const [heldIndex, setHeldIndex] = useState<number>();
  const isPlaying = [useIsFocused(), !useIsScreenReaderOn(), heldIndex !== index].every(Boolean);
  const progress = useRef<SegmentedProgressBarHandle>(null);
  const { page } = useActionLabels();

  useValueChangeReaction(index, (next) => onChange?.(next), { onMount: true });
  useFocusEffect(
    useCallback(() => {
      if (!disableResetOnFocus) setIndex(0);
    }, [disableResetOnFocus]),
  );

  const context = useMemo(
    () => ({
      goNextScreen: () => setIndex((current) => Math.min(current + 1, last)),
      goToLastScreen: () => setIndex(last),
      setCurrentSlideIndex: setIndex,
      currentSlideIndex: index,
      numberOfSlides: last + 1,
    }),
    [index, last],
  );
  const touches = {
    onBack: () => (index > 0 ? setIndex(index - 1) : progress.current?.reset()),
    onForward: () => (index < last ? setIndex(index + 1) : onLastSlideRightPress?.()),
    onHold: () => setHeldIndex(index),
    onRelease: () => setHeldIndex(undefined),
  };

  const hasBackButton = showBackButton === 'hideOnFirst' ? index > 0 : showBackButton;
  const close = onClose && (() => onClose(index));
  const slide = slides[index];
  const from = slideAnimation === 'right' ? 'right' : 'below';
  return (
    <OnboardingContext value={context}>
      <View style={styles.frame}>
        <Entrance from={from} style={styles.stories}>
          <Box sx={{ pt: 's8', pb: 's7' }} styles={{ flexDirection: 'column' }}>
            <HeaderTitle
              disableBackground
              startContent={hasBackButton ? { content: 'arrow', onPress: index > 0 ? touches.onBack : onBack } : { type: 'custom' }}
              middleContent={middleContent ?? { title: slide?.title ?? '' }}
              endContent={endContent ? { ...endContent, onPress: close } : close && { content: 'close', onPress: close }}
              bottomContent={
                <Box sx={{ mb: 's6' }} styles={{ paddingLeft: 100, paddingRight: 100, ...styleSegmentedProgressBar }}>
                  <SegmentedProgressBar
                    ref={progress}
                    mode="play"
                    variant="light"
                    numberOfSteps={slides.length}
                    activeStep={index}
                    playState={isPlaying ? 'running' : 'paused'}
                    animationProgressDuration={screenTime}
                    contentProps={{ bg: stepperBackgroundColor }}
                    onChange={setIndex}
                    onSegmentedProgressFinish={onSegmentedProgressFinish}
                  />
                </Box>
              }
            />
          </Box>
          <Box styles={{ flexGrow: 1, flexShrink: 1, width: '100%', justifyContent: 'center', ...styleFlatList }}>
            <Entrance key={index} from={from} isStill={index === 0} style={styles.slide}>
              <SlideTouchArea {...touches} disableScroll={disableScroll}>
                {slide?.component}
              </SlideTouchArea>
              {slide?.footer}
            </Entrance>
            <PlaceControl
              label={page}
              place={index}
              count={slides.length}
              onMove={(by) => (by > 0 ? touches.onForward() : touches.onBack())}
            />
          </Box>
          {touchableArea && (
            <SlideTouchArea {...touches} disableScroll={disableScroll}>
              {touchableArea}
            </SlideTouchArea>
          )}
          {fixedFooter}
        </Entrance>
      </View>
    </OnboardingContext>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  stories: { flex: 1 },
  slide: { flex: 1, width: '100%' },
});
