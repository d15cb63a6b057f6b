import { createLook, Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { type Choice, TwoChoices, type TwoChoicesProps } from '#components/two-choices/TwoChoices.tsx';

interface ChoiceDrawerProps extends TwoChoicesProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
  /** The first answer leaves it open, until its page knows what comes of it. */
  isToWait?: boolean;
}

/** The words of a smaller button, in one as high as the main answer's. */
const useSecondaryLook = createLook<Pick<Choice, 'size' | 'styles'>>({ tvq: { size: 'large', styles: { height: 56 } }, qx: {} });

/** A question about the budget; its answers close it. */
export const ChoiceDrawer = ({ drawerRef, isToWait = false, primary, secondary, ...question }: ChoiceDrawerProps) => {
  const secondaryLook = useSecondaryLook();
  const closing = (choice: Choice): Choice => ({
    ...choice,
    onPress: () => {
      drawerRef.current?.hide();
      choice.onPress();
    },
  });
  return (
    <Drawer ref={drawerRef} borderRadius="large" dialog={{ label: question.title }}>
      <TwoChoices {...question} primary={isToWait ? primary : closing(primary)} secondary={{ ...secondaryLook, ...closing(secondary) }} />
    </Drawer>
  );
};
