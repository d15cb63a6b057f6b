/*
 * Renders one header per entry of a table, each below a caption with the entry's name. The page
 * keeps no state, and the shared press handler does nothing, so the buttons can be pressed without
 * leaving the page.
 */
import { Box } from '@component-factory/base';
import { HeaderTitle, type HeaderTitleProps, Typography } from '@component-factory/components';
import { ThemeText } from '../../ThemeText.tsx';

const press = () => undefined;

/**
 * The keys are captions and React keys at once, and they appear in the order written here. Side
 * entries with onPress but no content leave the choice of content to HeaderTitle, and the last
 * entry passes no props at all.
 */
const HEADERS: Record<string, HeaderTitleProps> = {
  'Both sides': {
    startContent: { content: 'arrow', onPress: press },
    middleContent: { title: 'Movimentos' },
    endContent: { content: 'close', onPress: press },
  },
  Dark: { variant: 'dark', startContent: { content: 'arrow', onPress: press }, middleContent: { title: 'Movimentos' }, enableShadow: true },
  'A long title': { startContent: { onPress: press }, middleContent: { title: 'Pagamentos previstos para as próximas semanas do ano' } },
  'Title at the right': { middleContent: { title: 'Hoje', textAlign: 'right' } },
  Blurred: { enableBlur: true, middleContent: { title: 'Orçamentos' }, endContent: { onPress: press } },
  'An avatar': {
    startContent: { onPress: press },
    avatarProps: { content: { type: 'placeholder', placeholder: 'Ana' } },
    middleContent: { title: 'Ana Martins' },
  },
  'Own elements': {
    disableBackground: true,
    dynamicHeight: true,
    middleContent: { type: 'custom', content: <Typography appearance="headline-400-02">Poupar</Typography> },
    bottomContent: <Typography textAlign="center">Duas caixas</Typography>,
  },
  Empty: {},
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 16 }}>
    {Object.entries(HEADERS).map(([name, props]) => (
      <Box key={name} styles={{ flexDirection: 'column' }}>
        <ThemeText appearance="microcopy-75-02">{name}</ThemeText>
        <HeaderTitle {...props} />
      </Box>
    ))}
  </Box>
);
