import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { Button, ComposableTypography, ComposedElement, Lottie, Typography } from '@component-factory/components';
import { Check } from '@component-factory/icons/aurelle';
import { Tick } from '@component-factory/icons/solenne';
import { ContainerWhiteGrow, createLook, type DrawerHandle } from '@vantor/core/screen-kit';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { Animations } from '#components/animations/Animations.ts';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { CreateBudgetDrawer } from './CreateBudgetDrawer.tsx';

interface Look {
  titleDefault: TypographyAppearance;
  titleBold: TypographyAppearance;
  topicsAppearance: TypographyAppearance;
  lottie: typeof Animations.getOnboardingBudgetsTvq;
  check: IconForm;
}

const events = DmmFirebaseActionEventsCreators.onboardingBudgets;
const TOPICS = ['topic1', 'topic2', 'topic3'] as const;
const useLook = createLook<Look>({
  tvq: {
    titleDefault: 'headline-100-05',
    titleBold: 'headline-100-03',
    topicsAppearance: 'body-100-02',
    lottie: Animations.getOnboardingBudgetsTvq,
    check: Check.Fill,
  },
  qx: {
    titleDefault: 'headline-100-01',
    titleBold: 'headline-100-01',
    topicsAppearance: 'body-100-01',
    lottie: Animations.getOnboardingBudgetsQx,
    check: Tick.Outline,
  },
});

/** Introduces budgets to a customer who hasn't used them; from then on they have. */
export const OnboardingBudgetsPage = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const drawer = useRef<DrawerHandle>(null);
  const look = useLook();
  useEffect(() => {
    DmmFirebaseScreenEventsCreators.onboardingBudgets();
    dispatch(DMMActions.budgets.setHasUsedBudgetFlagRequest());
  }, [dispatch]);

  const close = () => {
    events.close();
    goBack();
  };
  const create = () => {
    events.create();
    drawer.current?.show();
  };
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconRight onPressRight={close} />
      <ScrollView>
        <Box styles={{ flexDirection: 'column', alignItems: 'center', minHeight: 720 }} sx={{ ph: 's7', pb: 's7', gap: 's7' }}>
          <Lottie animationData={look.lottie()} width={350} height={250} />
          <Box styles={{ flexDirection: 'column', width: '100%' }}>
            <ComposableTypography
              text={t('DMM.budgets.onboarding.title')}
              baseProps={{ accessibilityRole: 'header', appearance: look.titleDefault }}
              tags={{ b: { appearance: look.titleBold } }}
            />
          </Box>
          {TOPICS.map((topic) => (
            <Box key={topic} styles={{ width: '100%', alignItems: 'center' }} sx={{ gap: 's5' }}>
              <ComposedElement size="xxSmall" icon={{ source: look.check }} />
              <Box styles={{ flexDirection: 'column', flex: 1 }}>
                <Typography appearance={look.topicsAppearance}>{t(`DMM.budgets.onboarding.${topic}`)}</Typography>
              </Box>
            </Box>
          ))}
          <Box styles={{ marginTop: 'auto', width: '100%', justifyContent: 'center' }}>
            <Button fixedWidth size={BUTTON_SIZE} appearance="primary" onPress={create}>
              {t('DMM.budgets.onboarding.button')}
            </Button>
          </Box>
        </Box>
      </ScrollView>
      <CreateBudgetDrawer drawerRef={drawer} removeIntermediateRoutesOnNavigate />
    </ContainerWhiteGrow>
  );
};
