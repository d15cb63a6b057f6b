import { withTheme, type WithTheme } from '@component-factory/base';
import { Checkbox } from '#checkbox/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import type { TextElementContent } from '#row-parts/index.ts';
import type { TransactionEndContent } from './types.ts';

type EndControlProps = {
  end: TransactionEndContent;
  /** What a screen reader calls the checkbox. */
  title?: TextElementContent;
  /** The row offers the menu itself. */
  isOffered: boolean;
};

const Control = ({ theme, end, title, isOffered }: EndControlProps & { theme: WithTheme<'transactionList'> }) => {
  const { more } = useActionLabels();
  const { menuImage, size } = theme.transactionList.item;
  switch (end.type) {
    case 'menu':
      return (
        <ComposedElement
          {...menuImage}
          onPress={end.onPress}
          accessibility={isOffered ? { accessibilityRole: undefined, native: { accessible: false } } : { accessibilityLabel: more }}
        />
      );
    case 'checkbox': {
      const accessibilityLabel = title?.type === 'custom' ? undefined : title?.text;
      return <Checkbox size={size.endContent.checkbox} accessibility={{ accessibilityLabel }} {...end.checkboxProps} />;
    }
    case 'custom':
      return end.otherContent;
    default:
      return null;
  }
};

export const EndControl = withTheme('transactionList')(Control);
