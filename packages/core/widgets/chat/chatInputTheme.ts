import type { DesignSystemTheme, IconForm, PlainColor, StyleRecord, TypographyAppearance } from '@component-factory/base';
import { Camera as CameraTvq } from '@component-factory/icons/aurelle';
import { Camera as CameraQx } from '@component-factory/icons/solenne';
import { createMultiAppThemeHook } from '#screen-kit/brand/index.ts';

export type ChatInputTheme = {
  container: StyleRecord;
  appearance: TypographyAppearance;
  text: StyleRecord;
  placeholderColor: PlainColor;
  /** What stands at the end of an input that takes pictures. */
  camera: { source: IconForm; svgProps: { fill: PlainColor } };
  /** Milliseconds without a change after which the text is reported. */
  defaultDebounceTime: number;
};

/** Five lines, and the space around them. */
const MAX_HEIGHT = 135;

const look = (
  { colorPalette: { color_01: neutral, color_02: brand }, spacing }: DesignSystemTheme,
  own: Pick<ChatInputTheme, 'container' | 'appearance' | 'text'> & { camera: IconForm },
): ChatInputTheme => ({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    maxHeight: MAX_HEIGHT,
    paddingVertical: 9,
    paddingHorizontal: spacing.s6,
    borderWidth: 1,
    borderStyle: 'solid',
    backgroundColor: neutral[50],
    ...own.container,
  },
  appearance: own.appearance,
  text: { color: neutral[400], ...own.text },
  placeholderColor: neutral[100],
  camera: { source: own.camera, svgProps: { fill: brand[100] } },
  defaultDebounceTime: 500,
});

const chatInputThemeTvq = (theme: DesignSystemTheme): ChatInputTheme =>
  look(theme, {
    container: { borderRadius: 20, borderColor: theme.colorPalette.color_01[90] },
    appearance: 'body-100-02',
    text: { fontSize: 16, lineHeight: 22, minHeight: 22, paddingRight: theme.spacing.s4 },
    camera: CameraTvq.Outline,
  });

const chatInputThemeQx = (theme: DesignSystemTheme): ChatInputTheme =>
  look(theme, {
    container: { borderRadius: 8, borderColor: theme.colorPalette.color_01[70], alignSelf: 'flex-end' },
    appearance: 'body-100-01',
    text: { fontSize: 18, lineHeight: 23, minHeight: 23, paddingRight: theme.spacing.s5 },
    camera: CameraQx.Fill,
  });

export const useChatInputTheme = createMultiAppThemeHook({ tvq: chatInputThemeTvq, qx: chatInputThemeQx });
