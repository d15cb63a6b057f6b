import { Box, Platform, pxToNumber, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { DrawerInfoContent } from './DrawerInfoContent.tsx';
import { InfoIconTooltip } from './InfoIconTooltip.tsx';

interface TitleWithInfoProps {
  /** With "b" tags, and an "icon" tag where the explanation is opened. */
  text: string;
  baseAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
  info: { title: string; subTitle: string };
  onOpenInfo?: () => void;
  /** With where the icon stands in its line. */
  onIconPlaced?: (x: number) => void;
}

/** A page's title, which explains itself in a drawer. */
export const TitleWithInfo = ({ text, baseAppearance, boldAppearance, info, onOpenInfo, onIconPlaced }: TitleWithInfoProps) => {
  const { spacing } = useDesignSystemTheme();
  const drawer = useRef<DrawerHandle>(null);
  const open = () => {
    onOpenInfo?.();
    drawer.current?.show();
  };
  const icon = (
    <Box onLayoutChanged={onIconPlaced && (({ x }) => onIconPlaced(x))}>
      <InfoIconTooltip onInfoIconPress={open} />
    </Box>
  );
  return (
    <>
      <ComposableTypography text={text} baseProps={{ appearance: baseAppearance }} tags={{ b: { appearance: boldAppearance }, icon }} />
      <Drawer ref={drawer} bottomSafeArea={pxToNumber(Platform.is('ios') ? spacing.s6 : spacing.s9)} dialog={{ label: info.title }}>
        <DrawerInfoContent {...info} />
      </Drawer>
    </>
  );
};
