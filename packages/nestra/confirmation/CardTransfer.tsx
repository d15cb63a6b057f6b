import type { IconForm, ImageSource } from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CardTransferItem } from './CardTransferItem.tsx';
import { TransferArrow } from './TransferArrow.tsx';

export interface CardTransferProps {
  /** Between the two sides. */
  icon: IconForm;
  /** The money is on its way. */
  isMoving?: boolean;
  sourceImage?: ImageSource;
  sourceText?: string;
  isSourceImageRounded?: boolean;
  destinationImage?: ImageSource;
  destinationText?: string;
  isDestinationImageRounded?: boolean;
  enableBoxShadow?: boolean;
}

export const CARD_TRANSFER_HEIGHT = 168;

const useIsSecondBrand = createLook({ tvq: false, qx: true });

/** Who gives money to whom. */
export const CardTransfer = ({
  icon,
  isMoving = false,
  sourceImage,
  sourceText,
  isSourceImageRounded = false,
  destinationImage,
  destinationText,
  isDestinationImageRounded = false,
  enableBoxShadow = true,
}: CardTransferProps) => {
  const { t } = useTranslation();
  const { colorPalette, borderRadius, boxShadows } = useDesignSystemTheme();
  const isAlwaysRound = useIsSecondBrand();
  const boxShadow = enableBoxShadow && !isAlwaysRound ? boxShadows.shadow_03 : undefined;
  return (
    <View
      accessible
      role="img"
      aria-label={[t('shared.from'), sourceText, t('shared.to'), destinationText].join(' ')}
      style={[styles.card, { backgroundColor: colorPalette.color_01[50], borderRadius: borderRadius.xxxSmall, boxShadow }]}
    >
      <CardTransferItem sourceImage={sourceImage} text={sourceText} isImageRounded={isSourceImageRounded || isAlwaysRound} />
      <TransferArrow icon={icon} isMoving={isMoving} />
      <CardTransferItem sourceImage={destinationImage} text={destinationText} isImageRounded={isDestinationImageRounded || isAlwaysRound} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '91%',
    height: CARD_TRANSFER_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
