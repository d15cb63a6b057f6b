/*
 * Builds components whose style comes from a template and their properties. Calling a template
 * makes the fragment once; each drawing then copies the given properties, lays the attributes over
 * them, resolves the fragment with the theme from context and draws the wrapped component. attrs
 * returns a new template with a longer list of attributes, so the one it was called on stays as it
 * was.
 */
import { type ComponentType, useContext } from 'react';
import { Image, ScrollView, type StyleProp, Text, View } from 'react-native';
import { ThemeContext } from '#theme/access/contexts.ts';
import { missingProvider } from '#theme/access/missingProvider.ts';
import { fragmentStyle, type Interpolation, StyleFragment } from './css.ts';

type Attributes<P> = Partial<P> | ((props: P) => Partial<P>);

interface StyledTemplate<P> {
  <Own extends object = object>(texts: TemplateStringsArray, ...values: Interpolation<P & Own>[]): ComponentType<P & Own>;
  /** Properties that every element gets, some of them worked out from its others. */
  attrs: <Own extends object = object>(attributes: Attributes<P & Own>) => StyledTemplate<P & Own>;
}

/** Properties whose name begins with "$" are for the template alone. */
const forwarded = (props: object) => Object.fromEntries(Object.entries(props).filter(([name]) => !name.startsWith('$')));

const createTemplate = <P extends object>(Component: ComponentType<P>, attributes: readonly Attributes<P>[]): StyledTemplate<P> => {
  const template = <Own extends object>(texts: TemplateStringsArray, ...values: Interpolation<P & Own>[]) => {
    const fragment = new StyleFragment<P & Own>(texts, values);
    const Styled = (given: P & Own) => {
      const theme = useContext(ThemeContext);
      if (!theme) throw missingProvider();
      const props = { ...given };
      // Attributes are laid on in the order of the attrs calls: a function sees what earlier ones
      // set, and its result replaces a given property of the same name.
      for (const added of attributes) Object.assign(props, typeof added === 'function' ? added(props) : added);
      const { style } = props as { style?: StyleProp<object> };
      // The template sees the '$' names too; the theme comes last, so a property called theme
      // can't replace it.
      const own = fragmentStyle(fragment, { ...props, theme });
      // A style among the properties follows the template's and wins where both set the same
      // entry.
      return <Component {...(forwarded(props) as P)} style={style ? [own, style] : own} />;
    };
    Styled.displayName = `Styled(${Component.displayName ?? Component.name})`;
    return Styled;
  };
  return Object.assign(template, {
    attrs: <Own extends object>(added: Attributes<P & Own>) =>
      createTemplate(Component as ComponentType<P & Own>, [...(attributes as readonly Attributes<P & Own>[]), added]),
  });
};

const styledComponent = <P extends object>(Component: ComponentType<P>): StyledTemplate<P> => createTemplate(Component, []);

/** Components styled by a template: styled.View`padding: 8px;`. */
export const styled = Object.assign(styledComponent, {
  View: styledComponent(View),
  Text: styledComponent(Text),
  ScrollView: styledComponent(ScrollView),
  Image: styledComponent(Image),
});
