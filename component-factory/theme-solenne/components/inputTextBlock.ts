import { inputTextBlockTheme } from '@component-factory/base/theme';
import { EditNew } from '@component-factory/icons/solenne';

export const InputTextBlockTheme = inputTextBlockTheme(
  {
    medium: ['headline-100-01', 'subtitle-100-02', 3],
    xLarge: ['headline-400-02', 'headline-100-04', 4],
    xxLarge: ['headline-450-02', 'headline-200-03', 5],
  },
  EditNew.Factory({ size: 'small', version: 'outline', fill: 'color_02.100' }),
);
