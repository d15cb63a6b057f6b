import { Box } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { ContainerWhiteGrow, ContinueButton, createLook, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useModalCloseRules } from '#rules/useModalCloseRules.ts';

interface RuleStepProps {
  headerTitle: string;
  /** The question, with its bold parts between "<b>" and "</b>". */
  title: string;
  canGoOn: boolean;
  goOn: () => void;
  children: ReactNode;
}

const useAppearances = createLook({
  tvq: { plain: 'headline-75-04', bold: 'headline-75-02' },
  qx: { plain: 'subtitle-200-01', bold: 'subtitle-200-01' },
} as const);

/** A page that asks something about a new rule. Its cross asks whether to give the rule up. */
export const RuleStep = ({ headerTitle, title, canGoOn, goOn, children }: RuleStepProps) => {
  const { plain, bold } = useAppearances();
  const { openModalCloseRules } = useModalCloseRules();
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={headerTitle} onPressClose={openModalCloseRules} />
      <KeyboardAwareScrollContainer>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's6' }}>
          <ComposableTypography text={title} baseProps={{ appearance: plain }} tags={{ b: { appearance: bold } }} />
        </Box>
        {children}
        <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
          <ContinueButton button={{ disabled: !canGoOn, onPress: goOn }} />
        </Box>
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
