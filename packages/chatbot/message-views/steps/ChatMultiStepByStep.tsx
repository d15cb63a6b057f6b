import { Box } from '@component-factory/base';
import { ButtonsGrid } from '#components/ButtonsGrid.tsx';
import type { MultiStepDetail } from '#messages/index.ts';
import { ChatStepByStep, type StepChipProps } from './ChatStepByStep.tsx';

interface ChatMultiStepByStepProps extends StepChipProps {
  item?: readonly MultiStepDetail[];
}

/** Several guides, a chip each. */
export const ChatMultiStepByStep = ({ item, renderDelay = 0, delayBetweenButtons = 20, ...chip }: ChatMultiStepByStepProps) => (
  <Box sx={{ mt: 'sN5', mb: 's6', ml: 'sN6', mr: 'sN6' }} styles={{ flexDirection: 'column' }}>
    <ButtonsGrid
      buttons={item?.map(({ label, steps }, index) => (
        <ChatStepByStep
          key={index} // oxlint-disable-line react/no-array-index-key -- guides never change
          {...chip}
          item={steps}
          label={label}
          isStep={false}
          renderDelay={renderDelay + delayBetweenButtons * (index + 1)}
          delayBetweenButtons={0}
        />
      ))}
    />
  </Box>
);
