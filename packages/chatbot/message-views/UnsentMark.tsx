import { ComposedElement } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { ExclamationPoint } from '@component-factory/icons/solenne';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useTranslation } from 'react-i18next';

const useGlyph = createLook({ tvq: Exclamation.Fill, qx: ExclamationPoint.Fill });

/** Beside what the customer said and the service didn't take. */
export const UnsentMark = ({ onPress }: { onPress?: () => void }) => {
  const { t } = useTranslation();
  const { color_04: warning } = useDesignSystemTheme().colorPalette;
  return (
    <ComposedElement
      size="small"
      containerShape="round"
      icon={{ source: useGlyph() }}
      fill="color_01.50"
      sx={{ ml: 's4', mt: 's4' }}
      container={{ styles: { backgroundColor: warning[100] } }}
      accessibility={{
        accessibilityRole: onPress ? 'button' : 'image',
        accessibilityLabel: t('chatbot.homePage.messageNotSentTitle'),
        native: { accessible: true },
      }}
      onPress={onPress}
    />
  );
};
