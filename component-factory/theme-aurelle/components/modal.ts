/*
 * Describes how a modal looks, as one static record built when the module loads. Colours and
 * spacing are read from the theme tokens, while alignment and the gradient of the left pane come
 * from shared base helpers. Sizes and colours for the same part, such as the content, sit in
 * separate branches of the record.
 */
import { modalAlignment, modalPaneGradient, type ModalRecord, type TextLook } from '@component-factory/base/theme';
import { Exclamation, NavClose } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;
const { color_01: neutral } = palette;
/**
 * Spread into both title and subtitle, so a change here moves the two together. The margin adds s4
 * above and below and none at the sides.
 */
const centred: TextLook = { alternativeStyleProperties: { textAlign: 'center', margin: `${spacing.s4} 0` } };

export const ModalTheme: ModalRecord = {
  closeIcon: { source: NavClose.Fill, svgProps: { fill: neutral[100] } },
  containerCloseIcon: { position: 'absolute', top: '5.6px', right: '5.3px' },
  icon: { source: Exclamation.Fill, svgProps: { fill: 'white', height: '64px', width: '64px' } },
  typography: {
    title: { native: { props: { appearance: 'subtitle-100-04', ...centred } } },
    subtitle: { native: { props: { appearance: 'body-100-01', ...centred } } },
  },
  size: {
    container: { native: { styles: { padding: spacing.s6 } } },
    content: { native: { styles: { padding: spacing.s7, borderRadius: spacing.s6, width: '100%' } } },
    footer: {},
    composedIcon: { size: 'big', styles: { margin: spacing.s6 } },
    composedCloseIcon: { size: 'xSmall' },
    middleContent: { native: { styles: { marginBottom: spacing.s6 } } },
  },
  colors: {
    content: { native: { styles: { backgroundColor: neutral[50], boxShadow: '0px 0px 10px #2E364114' } } },
    composedIcon: { backgroundColor: palette.color_07[80] },
    doubleContent: { root: { styles: { backgroundColor: neutral[50] } } },
    leftContent: modalPaneGradient(tokens),
  },
  alignment: modalAlignment,
};
