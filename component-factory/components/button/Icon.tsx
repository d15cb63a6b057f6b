import { ComposedElement } from '#composed-element/index.ts';
import { type ButtonPartProps, measuresOf, stateOf } from './buttonLook.ts';
import type { ButtonIcon } from './types.ts';

type IconProps = ButtonPartProps & ButtonIcon & { iconPlacement: 'left' | 'right' };

/** An icon beside the label. */
export const Icon = ({ source, customSvgSize, iconPlacement, ...look }: IconProps) => {
  const measures = measuresOf(look.theme.button, look.buttonSize);
  const gap = { [iconPlacement === 'left' ? 'marginRight' : 'marginLeft']: measures?.iconMargins };
  return (
    <ComposedElement
      size={measures?.icon}
      mode={measures?.iconMode}
      icon={{ source, customSvgSize, svgProps: stateOf(look)?.icon.root.styles }}
      container={{ styles: gap }}
    />
  );
};
