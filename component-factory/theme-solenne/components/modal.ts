import { modalAlignment, modalPaneGradient, type ModalRecord, type TextLook } from '@component-factory/base/theme';
import { Cancel, ExclamationPoint } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, border, borderRadius } = tokens;
const { color_01: neutral, color_02: brand } = palette;
const centred: TextLook = { alternativeStyleProperties: { textAlign: 'center' } };

export const ModalTheme: ModalRecord = {
  closeIcon: { source: Cancel.Fill, svgProps: { fill: neutral[100] } },
  containerCloseIcon: { position: 'absolute', top: 12, right: 12 },
  icon: { source: ExclamationPoint.Fill, svgProps: { fill: neutral[50] } },
  typography: {
    title: { native: { props: { appearance: 'subtitle-100-02', ...centred } } },
    subtitle: { native: { props: { appearance: 'body-100-01', ...centred, colorsLevel: 'neutralPrimary' } } },
  },
  size: {
    container: { native: { styles: { padding: spacing.s6 } } },
    content: {
      native: { styles: { padding: spacing.s7, paddingTop: spacing.s10, borderRadius: spacing.s6, width: '100%' } },
    },
    footer: {},
    composedIcon: { size: 'xxLarge', styles: { position: 'absolute', top: -32, borderWidth: 4, borderStyle: 'solid' } },
    composedCloseIcon: { size: 'xSmall' },
    middleContent: { native: { styles: { marginBottom: spacing.s6 } } },
    doubleContent: { root: { styles: { borderRadius: borderRadius.xxxSmall, maxHeight: '75vh', minHeight: '65vh' } } },
    leftContent: {
      root: { styles: { borderRadius: border('xxxSmall', '0', '0', 'xxxSmall'), width: '31.25vw', padding: spacing.s9 } },
    },
    rightContent: {
      root: { styles: { padding: spacing.s9, width: '35.40vw', borderRadius: border('0', 'xxxSmall', 'xxxSmall', '0') } },
    },
  },
  colors: {
    content: { native: { styles: { backgroundColor: neutral[50] } } },
    composedIcon: { backgroundColor: brand[100], borderColor: neutral[50] },
    doubleContent: { root: { styles: { backgroundColor: neutral[500] } } },
    leftContent: modalPaneGradient(tokens),
  },
  alignment: modalAlignment,
};
