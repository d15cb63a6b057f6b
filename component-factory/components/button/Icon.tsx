import type { ImageSource } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { type ButtonPartProps, measuresOf, stateOf } from './buttonLook.ts';

type IconProps = ButtonPartProps & { source?: ImageSource; iconPlacement: 'left' | 'right' };

/** An icon beside the label. */
export const Icon = ({ source, iconPlacement, ...look }: IconProps) => {
  const measures = measuresOf(look.theme.button, look.buttonSize);
  const gap = { [iconPlacement === 'left' ? 'marginRight' : 'marginLeft']: measures?.iconMargins };
  return (
    <ComposedElement
      size={measures?.icon}
      mode={measures?.iconMode}
      icon={{ source, svgProps: stateOf(look)?.icon.root.styles }}
      container={{ styles: gap }}
    />
  );
};
