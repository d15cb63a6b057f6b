import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, ContinueButton, Header, usePreventBack } from '@vantor/core/screen-kit';
import { type ReactNode, useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ConclusionGoalInfo } from './ConclusionGoalInfo.tsx';

interface ConclusionLayoutProps {
  /** An address, or a picture's data. */
  image?: string;
  goalName: string;
  /** Leads to the goal. */
  button: { testID: string; onPress: () => void };
  /** Between what was done and the way on. */
  children: ReactNode;
}

const CONTENT = FadeInUp.delay(1800);
const BUTTON = FadeInUp.delay(2000);

/** Ends the creation of a goal. There is no way back from here. */
export const ConclusionLayout = ({ image, goalName, button, children }: ConclusionLayoutProps) => {
  const { t } = useTranslation();
  usePreventBack({ skipBack: true });
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.conclusionGoal(), []));
  return (
    <ContainerWhiteGrow>
      <Header noBack />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <ConclusionGoalInfo image={image} goalName={goalName} />
        <Animated.View entering={CONTENT}>{children}</Animated.View>
        <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
          <Animated.View entering={BUTTON} style={{ flex: 1 }}>
            <ContinueButton
              button={{ ...button, appearance: 'outline', variant: 'light', children: t('nestra.newGoal.conclusion.button') }}
            />
          </Animated.View>
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
