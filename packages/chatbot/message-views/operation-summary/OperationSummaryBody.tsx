import { Box } from '@component-factory/base';
import { Card, DividerLine, Typography } from '@component-factory/components';
import type { OperationSummary } from '#messages/index.ts';
import { ReplacementDetails } from './ReplacementDetails.tsx';
import { SummaryCard } from './SummaryCard.tsx';
import type { SummaryLook } from './SummaryLook.ts';
import { WithdrawalDetails } from './WithdrawalDetails.tsx';

const Divider = () => (
  <Box sx={{ ml: 's7', mr: 's7' }}>
    <DividerLine />
  </Box>
);

/** What both brands show of an operation. */
export const OperationSummaryBody = ({ item, ...look }: SummaryLook & { item: OperationSummary }) => {
  const card = <SummaryCard item={item} {...look.bankCardStyles} />;
  const title = (
    <Box sx={{ mt: 's3', mb: 's3' }} styles={{ width: '100%' }}>
      <Typography appearance={look.headerTitleApparence} colorToken={look.headerTitleColorToken}>
        {item.header}
      </Typography>
    </Box>
  );
  return (
    <>
      <Card.Header divider={false} title={{ mode: 'custom', content: title }} />
      <Divider />
      {item.type === 'Withdraw' && <WithdrawalDetails item={item}>{card}</WithdrawalDetails>}
      {item.type === 'CancelReplaceCard' && (
        <>
          {card}
          <ReplacementDetails details={item.body?.cancelCardInformation} {...look.cancelCardInformationStyles} />
        </>
      )}
      {!look.hideFooterDivider && <Divider />}
      <Card.Footer title={{ text: item.footer, textProps: { textAlign: 'center', appearance: look.footerApperance, sx: look.footerSx } }} />
    </>
  );
};
