import { type TypographyAppearance, useAnnouncement } from '@component-factory/base';
import { Button, type ButtonProps, Lottie, type LottieProps, Typography } from '@component-factory/components';
import { ContainerWhiteGrow, CustomModal, usePreventBack } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { goToAccountsSoon } from '../leaving/goToAccounts.ts';
import { type SetupTransitionStep, TransitionStage } from './SetupTransitionStep.ts';
import { useContextCreation } from './useContextCreation.ts';
import { useTransitionStage } from './useTransitionStage.ts';

interface SetupTransitionCoreProps {
  transitions: Record<TransitionStage, SetupTransitionStep>;
  textAppearance: TypographyAppearance;
  firstButtonText: string;
  secondButtonText: string;
  lottie: Pick<LottieProps, 'width' | 'height'>;
  secondButtonLook: Pick<ButtonProps, 'appearance' | 'variant'>;
  /** The buttons stand at the bottom of the screen, and not under the text. */
  hasFooter?: boolean;
}

const events = DmmFirebaseActionEventsCreators.setupNotificationFinish;

/** Lets the customer leave while the server goes on. It is the page's own: when the dashboard is ready, it goes with the page. */
const ExitModal = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => {
  const { t } = useTranslation();
  const leave = () => {
    onClose();
    goToAccountsSoon();
  };
  return (
    <CustomModal
      visible={visible}
      onPressOverlay={onClose}
      title={t('DMM.setupExitModal.title')}
      primaryButton={{ label: t('DMM.setupExitModal.button'), onPress: leave }}
    />
  );
};

export const SetupTransitionCore = ({ transitions, textAppearance, lottie, hasFooter, ...props }: SetupTransitionCoreProps) => {
  const { stage, enter } = useTransitionStage();
  const { requestNotification } = useContextCreation();
  const [isLeaving, setIsLeaving] = useState(false);
  usePreventBack({ skipBack: true });

  const { icon, text, hasCloseIcon, hasButtons } = transitions[stage];
  useAnnouncement(text);
  const notify = () => {
    events.sendNotification();
    enter(TransitionStage.NOTIFIED);
    void requestNotification(() => enter(TransitionStage.TAKING_LONG)); // where it can be asked for again
  };
  const wait = () => {
    events.wait();
    enter(TransitionStage.STARTED);
  };
  const close = () => {
    if (!hasButtons) return enter(TransitionStage.LEFT);
    events.close();
    setIsLeaving(true);
  };
  const buttons = hasButtons && (
    <View style={styles.buttons}>
      <Button fixedWidth size={BUTTON_SIZE} onPress={notify}>
        {props.firstButtonText}
      </Button>
      <Button fixedWidth size={BUTTON_SIZE} {...props.secondButtonLook} onPress={wait}>
        {props.secondButtonText}
      </Button>
    </View>
  );
  return (
    <ContainerWhiteGrow>
      {hasCloseIcon && <HeaderBase iconRight onPressRight={close} />}
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <View style={styles.picture}>
          <Lottie key={text} loop animationData={icon} {...lottie} />
        </View>
        <View style={[styles.lowerHalf, !hasFooter && styles.withButtons]}>
          <View accessibilityLiveRegion="polite">
            <Typography appearance={textAppearance} textAlign="center">
              {text}
            </Typography>
          </View>
          {!hasFooter && buttons}
        </View>
      </ScrollView>
      {hasFooter && buttons}
      <ExitModal visible={isLeaving} onClose={() => setIsLeaving(false)} />
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({
  body: { flexGrow: 1 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 24 },
  lowerHalf: { flex: 1, paddingHorizontal: 32 },
  buttons: { alignItems: 'center', gap: 16, paddingVertical: 24 },
  withButtons: { minHeight: 223 }, // for them and two lines of text: nothing moves when they come and go
});
