import type { DesignSystemTheme, StyleRecord } from '@component-factory/base';
import { ConvertPxToNumber, createUseStylesheet } from '#screen-kit/brand/index.ts';

/** The steps at the top, and the button at the bottom. */
export const useFormStylesheet = createUseStylesheet(({ spacing }: DesignSystemTheme) => {
  const room = ConvertPxToNumber(spacing.s6);
  return {
    container: { flex: 1, flexDirection: 'column', justifyContent: 'space-between', padding: room },
    components: { flexDirection: 'column' },
    button: { justifyContent: 'center', paddingBottom: room },
  } satisfies Record<string, StyleRecord>;
});
