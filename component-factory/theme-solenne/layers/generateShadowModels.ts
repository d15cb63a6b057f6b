import { ElementSizeObject as length, type ShadowColors, type ShadowModel, type ShadowModelName } from '@component-factory/base/theme';

/** Three that fall and three that rise, then a close one and one in the brand colour. */
export const generateShadowModels = ({ color_01: color, color_02: glow }: ShadowColors): Record<ShadowModelName, ShadowModel> => {
  const shadow = (offsetY: number, opacity: number): ShadowModel => ({
    blurRadius: length.mini,
    offsetX: 0,
    offsetY,
    color,
    opacity,
    elevation: 10,
  });
  return {
    model_01: { ...shadow(length.nano, 0.05), elevation: 5 },
    model_02: shadow(length.nano, 0.1),
    model_03: shadow(length.nano, 0.15),
    model_04: shadow(-length.nano, 0.05),
    model_05: shadow(-length.nano, 0.1),
    model_06: shadow(-length.nano, 0.15),
    model_07: { ...shadow(length.nano, 0.3), blurRadius: length.micro },
    model_08: { ...shadow(length.nano, 0.15), color: glow, elevation: 15 },
  };
};
