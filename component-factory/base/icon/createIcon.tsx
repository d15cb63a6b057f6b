import { propsWithDefaults } from '#tools/propsWithDefaults.ts';
import { Icon } from './Icon.tsx';
import type { GlyphData, IconComponent, IconForm, IconProps } from './types.ts';

const iconForms = new WeakSet<object>();

/** Whether a value is a glyph, in any of its forms. */
export const isIconComponent = (value: unknown): value is IconForm => typeof value === 'function' && iconForms.has(value);

/** Makes a glyph of its paths, drawn on a square of `viewBox` units. */
export function createIcon(name: string, viewBox: number, data: GlyphData): IconComponent {
  const createForm = (toProps: (props: IconProps) => IconProps): IconForm => {
    const Form = (props: IconProps) => <Icon name={name} viewBox={viewBox} data={data} {...toProps(props)} />;
    Form.displayName = name;
    iconForms.add(Form);
    return Form;
  };

  return Object.assign(
    createForm((props) => props),
    {
      Fill: createForm((props) => ({ ...props, version: 'fill' })),
      Outline: createForm((props) => ({ ...props, version: 'outline' })),
      Factory: (defaults: IconProps) => createForm((props) => propsWithDefaults(props, defaults)),
      Versions: { fill: Boolean(data.fill), outline: Boolean(data.outline) },
    },
  );
}
