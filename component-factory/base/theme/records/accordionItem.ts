/**
 * Builds the accordion item's look from two colours that swap roles: the gray item gets white
 * dividers, the white one gray.
 */
export const accordionItemTheme = ({ white, gray }: { white: string; gray: string }) => ({
  contentAnimationDuration: 200,
  backgroundColors: {
    gray: { container: { backgroundColor: gray }, internalDivider: { backgroundColor: white } },
    white: { container: { backgroundColor: white }, internalDivider: { backgroundColor: gray } },
  },
});

export type AccordionItemRecord = ReturnType<typeof accordionItemTheme>;
