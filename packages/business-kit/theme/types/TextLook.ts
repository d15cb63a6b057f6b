import type { Tags, TypographyProps } from '@component-factory/components';

/** How a text looks, and its tagged parts. */
export type TextLook = { baseProps: TypographyProps; tags?: Tags };
