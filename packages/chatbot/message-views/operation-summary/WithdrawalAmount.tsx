import { Box, Platform } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import type { OperationSummary } from '#messages/index.ts';

const highlightOf = ({ highlighted, body }: OperationSummary) => {
  if (highlighted) return { ...highlighted, appearance: 'headline-100-01' } as const;
  const { amount: value, currency: sufix } = body?.withdrawInformation ?? {};
  return value === undefined
    ? undefined
    : ({ value, sufix, prefix: undefined, subtitle: undefined, appearance: 'headline-100-03' } as const);
};

const SUFFIX = Platform.is('android') ? ({ pb: 's3' } as const) : {};

export const WithdrawalAmount = ({ item }: { item: OperationSummary }) => {
  const highlight = highlightOf(item);
  if (!highlight) return null;
  const { value, prefix, sufix, subtitle, appearance } = highlight;
  return (
    <Box sx={{ mt: 's5' }} styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
      <Box styles={{ alignItems: 'baseline' }}>
        {prefix && <Typography appearance="body-100-02">{prefix}</Typography>}
        <Box sx={{ ml: 's3', mr: 's3' }}>
          <Typography appearance={appearance}>{value}</Typography>
        </Box>
        {sufix && (
          <Box sx={SUFFIX}>
            <Typography appearance="body-100-02">{sufix}</Typography>
          </Box>
        )}
      </Box>
      {subtitle && (
        <Box sx={{ mt: 's4' }}>
          <Typography appearance="body-75-01">{subtitle}</Typography>
        </Box>
      )}
    </Box>
  );
};
