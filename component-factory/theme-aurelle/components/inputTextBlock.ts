/*
 * Lists typography and one number for three sizes, then lets the base builder combine them with a
 * small outline edit icon.
 */
import { inputTextBlockTheme } from '@component-factory/base/theme';
import { Edit } from '@component-factory/icons/aurelle';

export const InputTextBlockTheme = inputTextBlockTheme(
  {
    medium: ['headline-100-04', 'body-75-02', 5],
    xLarge: ['headline-300-04', 'body-100-02', 6],
    xxLarge: ['headline-450-03', 'subtitle-100-02', 8],
  },
  Edit.Factory({ size: 'small', version: 'outline' }),
);
