import { Box, type BoxHandle } from '@component-factory/base';
import { ContainerWhiteGrow, createLook } from '@vantor/core/screen-kit';
import { Still } from '@vantor/core/widgets/walkthrough';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderGoBack } from '#components/header/HeaderBase.tsx';
import { isCycleProperty, OperationDynamicPropertiesItem } from '#operation-properties/index.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { CategoryBlock } from '../category/CategoryBlock.tsx';
import { ExclusionRow } from '../exclusion/ExclusionRow.tsx';
import { TransactionInfoBlock } from '../info/TransactionInfoBlock.tsx';
import { Step2Tags } from './Step2Tags.tsx';
import { Step3Cycles } from './Step3Cycles.tsx';
import { Step4Excludes } from './Step4Excludes.tsx';
import { LAST_STEP, useTransactionTour } from './useTransactionTour.tsx';
import { usePageShift } from './usePageShift.ts';
import { WalkthroughTags } from './WalkthroughTags.tsx';

interface TransactionDetailWalkthroughProps {
  transaction: DmmTransaction;
  onCloseWalkthrough: () => void;
}

const useBox = () => useRef<BoxHandle>(null);
const useInfoSpacing = createLook({ tvq: 's0', qx: 'sN6' } as const);

/** Shows what can be done with a transaction. */
export const TransactionDetailWalkthrough = ({ transaction, onCloseWalkthrough }: TransactionDetailWalkthroughProps) => {
  const { properties = [] } = transaction;
  const cycle = properties.find(isCycleProperty);
  const category = <CategoryBlock transaction={transaction} isWalkthroughOpen />;
  const [categoryBox, tagsBox, cycleBox, exclusionBox] = [useBox(), useBox(), useBox(), useBox()];
  const pieces = {
    categorization: { boxRef: categoryBox, element: category },
    tags: { boxRef: tagsBox, element: <Step2Tags /> },
    cycles: { boxRef: cycleBox, element: cycle && <Step3Cycles property={cycle} /> },
    exclude: { boxRef: exclusionBox, element: <Step4Excludes /> },
  };
  const step = useTransactionTour(pieces, onCloseWalkthrough);
  const boxRef = [undefined, categoryBox, tagsBox, cycleBox, exclusionBox][step];
  const { pageRef, shift } = usePageShift({ boxRef, isCardBelow: boxRef === categoryBox });
  const isAtEnd = step === LAST_STEP;
  // The last part moves up to where its card leaves it in sight.
  const shownProperties = isAtEnd ? properties.slice(0, properties.findIndex(isCycleProperty) + 1) : properties;
  return (
    <ContainerWhiteGrow>
      <Still style={styles.page}>
        <Box ref={pageRef} styles={{ flexDirection: 'column' }} style={{ marginTop: -shift }}>
          <HeaderGoBack />
          <Box ref={categoryBox}>{category}</Box>
          <Box sx={{ mb: useInfoSpacing() }}>
            <TransactionInfoBlock transaction={transaction} />
          </Box>
          {!isAtEnd && (
            <Box ref={tagsBox} sx={{ mt: 'sN6', pt: 's6' }}>
              <WalkthroughTags showDivider />
            </Box>
          )}
          {shownProperties.map((item, index) => (
            <Box key={item.label || index} ref={item === cycle ? cycleBox : undefined}>
              <OperationDynamicPropertiesItem
                item={item}
                index={index}
                operationProperties={properties}
                transaction={transaction}
                showLastDivider
              />
            </Box>
          ))}
          <Box ref={exclusionBox} sx={{ mt: 's4', ph: 's7', pt: 's6' }}>
            <ExclusionRow on={false} />
          </Box>
        </Box>
      </Still>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
