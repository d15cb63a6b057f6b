import { ElementSizeObject as length, type ShadowColors, type ShadowModel, type ShadowModelName } from '@component-factory/base/theme';

/** Each deeper than the one before; the sixth surrounds its element, the seventh rises, the last glows in the brand colour. */
export const generateShadowModels = ({ color_01: color, color_02: glow }: ShadowColors): Record<ShadowModelName, ShadowModel> => {
  const shadow = (offsetY: number, blurRadius: number): ShadowModel => ({
    blurRadius,
    offsetX: 0,
    offsetY,
    color,
    opacity: 0.1,
    elevation: 10,
  });
  return {
    model_01: { ...shadow(length.pico, length.nano), elevation: 5 },
    model_02: shadow(length.nano, length.micro),
    model_03: shadow(length.micro, length.xSmall),
    model_04: shadow(length.xxxSmall, length.small),
    model_05: shadow(length.xxxSmall, length.large),
    model_06: shadow(0, length.xxSmall),
    model_07: shadow(-length.micro, length.xSmall),
    model_08: { ...shadow(0, length.mini), color: glow, opacity: 0.15, elevation: 15 },
  };
};
