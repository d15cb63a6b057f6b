/*
 * Renders the calendar's title with margins from the theme, in a type style that depends on the
 * app.
 */
import { Typography, type TypographyProps } from '@component-factory/components';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';

type TitleProps = { children: ReactNode };

/**
 * Takes the type style from its caller, so both variants share the same margins and differ in
 * `appearance` alone.
 */
const DatePickerTitleCore = ({ children, appearance }: TitleProps & Pick<TypographyProps, 'appearance'>) => {
  const { spacing } = useDesignSystemTheme();
  return (
    <Typography appearance={appearance} styles={{ marginTop: spacing.s2, marginBottom: spacing.s6, marginLeft: spacing.s7 }}>
      {children}
    </Typography>
  );
};

/** What the customer chooses in the calendar underneath. */
export const DatePickerTitle = withMultiApp({
  tvq: (props: TitleProps) => <DatePickerTitleCore {...props} appearance="headline-75-02" />,
  qx: (props: TitleProps) => <DatePickerTitleCore {...props} appearance="subtitle-100-02" />,
});
