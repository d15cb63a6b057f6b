/*
 * Shows one button that opens a bottom sheet, and reuses the button's caption to tell how the
 * sheet was last left.
 */
import { Button } from '@component-factory/components';
import { BottomSheetModrawer } from '@vantor/dmm/budgets';
import { Animations } from '@vantor/dmm/components';
import { useState } from 'react';

/** The sheet that presents budgets. */
export const Page = () => {
  const [isVisible, setIsVisible] = useState(false);
  const [ending, setEnding] = useState('Show the sheet');
  // Curried, so that each of the sheet's three callbacks gets a handler with its own text. All of
  // them set `isVisible` to false: swiping, for example, hides the sheet and leaves the button
  // reading "Swiped away".
  const end = (how: string) => () => {
    setIsVisible(false);
    setEnding(how);
  };
  return (
    <>
      <Button size="small" onPress={() => setIsVisible(true)}>
        {ending}
      </Button>
      <BottomSheetModrawer
        title="You’re in control!"
        subtitle="Just set a total spending limit, or one for each category, and leave the rest to us"
        primaryButtonLabel="Set up budget"
        lottie={{ animationData: Animations.getModrawerBudgetsQx(), width: 250, height: 100 }}
        isVisible={isVisible}
        onPressClose={end('Closed')}
        onPressPrimaryButton={end('Set up')}
        onSwipeToDismiss={end('Swiped away')}
      />
    </>
  );
};
