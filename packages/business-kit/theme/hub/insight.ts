import type { IconForm, SxColor } from '@component-factory/base';
import type { LottieProps } from '@component-factory/components';
import { AurelleIconSet, SolenneIconSet } from '@component-factory/icons';
import { Animations } from '#assets/Animations.ts';
import { box, glyph, icon, lottie, type Parts, text } from './parts.ts';

const status = (bg: SxColor, borderColor: SxColor, fill: SxColor) => ({ container: box({ bg, borderColor }), icon: icon({ fill }) });

const prefixes = {
  aurelle: {
    neutral: status('color_15.50', 'color_15.60', 'color_15.90'),
    success: status('color_06.60', 'color_06.70', 'color_06.300'),
    warning: status('color_04.60', 'color_04.70', 'color_04.100'),
    eco: status('color_10.60', 'color_10.80', 'color_10.300'),
    error: status('color_03.60', 'color_03.80', 'color_03.200'),
    info: status('color_08.60', 'color_08.80', 'color_08.200'),
    custom: status('color_01.50', 'color_01.90', 'color_01.400'),
  },
  solenne: {
    neutral: status('color_09.50', 'transparent', 'color_09.100'),
    success: status('color_07.50', 'transparent', 'color_07.100'),
    warning: status('color_05.50', 'transparent', 'color_05.100'),
    eco: status('color_07.50', 'transparent', 'color_07.100'),
    error: status('color_04.60', 'transparent', 'color_04.100'),
    info: status('color_02.50', 'transparent', 'color_02.100'),
    custom: status('color_01.50', 'transparent', 'color_01.400'),
  },
};

type Glyphs = Record<'neutral' | 'success' | 'warning' | 'eco' | 'error' | 'info', IconForm>;
const aurelleGlyphs: Glyphs = {
  neutral: AurelleIconSet.Lamp.Outline,
  success: AurelleIconSet.OpenGift.Outline,
  warning: AurelleIconSet.FingerRight.Outline,
  eco: AurelleIconSet.Sustainability.Outline,
  error: AurelleIconSet.WarningTriangle.Outline,
  info: AurelleIconSet.WarningCircle.Outline,
};
const solenneGlyphs: Glyphs = {
  neutral: SolenneIconSet.LightBulb.Outline,
  success: SolenneIconSet.Success.Outline,
  warning: SolenneIconSet.Alert.Outline,
  eco: SolenneIconSet.Flower.Outline,
  error: SolenneIconSet.Risk.Outline,
  info: SolenneIconSet.Information.Outline,
};

/** Hints on the customer's money, each with a status. */
export const createInsight = ({ by, card }: Parts) => {
  const plainEmoji = status('color_01.70', 'transparent', 'transparent');
  const { neutral, success, warning } = prefixes.aurelle;
  const side = by(24, 20);
  const emoji = (animationData: LottieProps['animationData']) => lottie({ animationData, width: side, height: side });
  return {
    insight: {
      container: {
        withStroke: card.default,
        withoutStroke: box({ bg: 'color_01.50' }),
        grey: box({ bg: by('color_01.70', 'color_01.60') }),
      },
      prefix: {
        icons: by(prefixes.aurelle, prefixes.solenne),
        emojis: by({ neutral, success, warning }, { neutral: plainEmoji, success: plainEmoji, warning: plainEmoji }),
      },
      icons: by(aurelleGlyphs, solenneGlyphs),
      animations: {
        clapping: emoji(Animations.ClappingEmoji),
        eyes: emoji(Animations.EyesEmoji),
        finger: emoji(Animations.FingerEmoji),
      },
      title: text({ appearance: 'body-75-04', numberOfLines: 4 }),
      subtitle: text({ appearance: 'body-75-02' }),
      progress: { status: text({ appearance: 'microcopy-75-02' }) },
      suffix: by(
        glyph(AurelleIconSet.NavClose.Outline, { size: 'xSmall' }),
        glyph(SolenneIconSet.Close.Outline, { size: 'xSmall', containerShape: 'round' }),
      ),
    },
  };
};
