/*
 * Passes the filled Show icon to the shared privacy theme builder.
 */
import { textBlockPrivacyTheme } from '@component-factory/base/theme';
import { Show } from '@component-factory/icons/aurelle';

export const TextBlockPrivacyTheme = textBlockPrivacyTheme(Show.Fill);
