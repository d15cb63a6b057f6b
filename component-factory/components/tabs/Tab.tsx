import { Box, type BoxProps, type TabsRecord, type TabsSize, withTheme, type WithTheme } from '@component-factory/base';
import { toMerged } from 'es-toolkit';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { layText } from '#row-parts/index.ts';
import { Typography } from '#typography/index.ts';

export type TabProps = Pick<BoxProps, 'onPress' | 'onLayoutChanged' | 'disabled' | 'accessibility' | 'testID' | 'ref'> & {
  label?: string;
  active?: boolean;
  opacity?: number;
  size?: TabsSize;
  variant?: keyof TabsRecord['variant'];
  /** An icon or a short text after the label. */
  composedElement?: ComposedElementProps;
};

const ThemedTab = ({
  theme: { tabs },
  label,
  active = false,
  opacity = 1,
  size = 'medium',
  variant = 'light',
  composedElement,
  accessibility,
  ...box
}: TabProps & { theme: WithTheme<'tabs'> }) => {
  const { status, handlers } = useControlStatus({ disabled: box.disabled });
  const state = active ? 'selected' : 'default';
  const measures = tabs.size[size]?.tab[state];
  if (!measures) return <MissingInTheme component="Tab" detail={`size: ${size}`} />;

  const colors = tabs.variant[variant].tab[state];
  const hasElement = composedElement?.icon?.source || composedElement?.text?.content;
  return (
    <Box
      {...handlers}
      {...box}
      accessibility={{
        accessibilityRole: 'tab',
        ...accessibility,
        accessibilityState: { selected: active, ...accessibility?.accessibilityState },
      }}
      styles={{ ...measures.container, justifyContent: 'center', alignItems: 'center', flexShrink: 0, flexGrow: 1, opacity }}
    >
      {label && <Typography {...layText(measures.label, colors.label[status === 'hover' ? 'hover' : 'default'])}>{label}</Typography>}
      {hasElement && <ComposedElement {...toMerged(toMerged(measures.composedElement, colors.composedElement), composedElement)} />}
    </Box>
  );
};

/** One tab of a bar. */
export const Tab = withTheme('tabs')(ThemedTab);
