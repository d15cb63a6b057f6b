/*
 * Supplies an empty accordion item record, so this theme sets nothing of its own there.
 */
import type { AccordionItemRecord } from '@component-factory/base/theme';

export const AccordionItemTheme: AccordionItemRecord = {};
