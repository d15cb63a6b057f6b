/*
 * Shows text blocks with a mark beside them, pairing five marks with the same title, description
 * and link, once in the light variant and once in the dark.
 */
import { Box } from '@component-factory/base';
import { TextBlockBadge, type TextBlockBadgeProps } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';

const { Body, Check, Counter, Description, Icon, Link, Title, Tooltip } = TextBlockBadge;

/**
 * The mark's own key is reused for the block around it, so keys must stay unique; the two counters
 * therefore have different ones. The background follows the variant to keep the block on a
 * matching surface.
 */
const Blocks = ({ variant }: Pick<TextBlockBadgeProps, 'variant'>) => (
  <Box sx={{ bg: variant === 'dark' ? 'color_01.400' : 'color_01.50', p: 's7' }} styles={{ flexDirection: 'column', gap: 24 }}>
    {[
      <Counter key="counter">{3}</Counter>,
      <Counter key="large" large>
        {12}
      </Counter>,
      <Tooltip key="tooltip" />,
      <Check key="check" />,
      <Icon key="icon" icon={{ source: AurelleIconSet.Calendar.Outline }} />,
    ].map((mark) => (
      <TextBlockBadge key={mark.key} variant={variant}>
        {mark}
        <Body>
          <Title>Choose an account</Title>
          <Description>Your money goes there each month.</Description>
          <Link middleContent="Read more" />
        </Body>
      </TextBlockBadge>
    ))}
  </Box>
);

export const Page = () => (
  <Box styles={{ flexDirection: 'column', width: '100%' }}>
    <Blocks variant="light" />
    <Blocks variant="dark" />
  </Box>
);
