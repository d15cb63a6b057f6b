import { Box, type BoxHandle } from '@component-factory/base';
import { useRef, useState } from 'react';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { CalloutActiveRule } from './CalloutActiveRule.tsx';
import { RuleElement } from './RuleElement.tsx';

/** A rule with its menu, which leaves the rule's row in sight. */
export const ActiveRuleItem = ({ rule }: { rule: RecurringScheduleTransfer }) => {
  const row = useRef<BoxHandle>(null);
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Box ref={row} styles={{ flexDirection: 'column', width: '100%' }}>
        <RuleElement rule={rule} onPress={() => setVisible(true)} />
      </Box>
      <CalloutActiveRule
        rule={rule}
        visible={visible}
        close={close}
        boxRef={row}
        highlight={
          <Box styles={{ flexDirection: 'column', overflow: 'hidden' }} sx={{ bg: 'color_01.50', br: 'xxxSmall' }}>
            <RuleElement rule={rule} isOpen onPress={close} />
          </Box>
        }
      />
    </>
  );
};
