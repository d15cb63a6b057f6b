import { textBlockPrivacyTheme } from '@component-factory/base/theme';
import { EyeView } from '@component-factory/icons/solenne';

export const TextBlockPrivacyTheme = textBlockPrivacyTheme(EyeView.Fill);
