import { Box, useThemeSpacing } from '@component-factory/base';
import { Card, Typography } from '@component-factory/components';
import { useFetch } from '@vantor/core/loading';
import { getCardImage } from '@vantor/core/screen-kit/images';
import type { OperationSummary } from '#messages/index.ts';
import { NO_AVATAR, type SummaryLook } from './SummaryLook.ts';

/** The card that the operation is about, or the account. */
const cardOf = ({ body, selected }: OperationSummary) => {
  if (!body) return { name: selected?.title, number: selected?.value, fiid: selected?.image?.fiid, type: selected?.image?.accountTyle };
  const { cardName, cardNumber, fiid, accountType } = body.cardInformation ?? {};
  return { name: cardName, number: cardNumber?.replaceAll('x', '*'), fiid, type: accountType };
};

export const SummaryCard = ({ item, ...look }: SummaryLook['bankCardStyles'] & { item: OperationSummary }) => {
  const { s6: margin } = useThemeSpacing();
  const { name, number, fiid, type } = cardOf(item);
  const { data: source } = useFetch(async () => (fiid && type ? getCardImage(fiid, type) : undefined));
  const texts = (
    <Box styles={{ flexDirection: 'column' }}>
      <Typography appearance={look.cardNameApparence}>{name}</Typography>
      <Typography appearance={look.cardNumberApparence} colorToken={look.cardNumberColorToken}>
        {number}
      </Typography>
    </Box>
  );
  return (
    <Card.Recipient
      divider={false}
      startContent={source ? { content: { icon: { source, resizeMode: 'cover' } } } : undefined}
      profile={NO_AVATAR}
      middleContent={{ otherContent: texts }}
      marginTop={margin}
      marginBottom={margin}
      marginLeft={margin}
      marginRight={margin}
      {...look.containerStyles}
    />
  );
};
