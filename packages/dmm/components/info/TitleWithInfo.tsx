import { Platform, pxToNumber, type TypographyAppearance } from '@component-factory/base';
import { Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { DrawerInfoContent } from './DrawerInfoContent.tsx';
import { InfoText } from './InfoText.tsx';

interface TitleWithInfoProps {
  /** With "b" tags, and an "icon" tag where the explanation is opened. */
  text: string;
  /** Shown when the icon would stand alone in its line; by default the last word joins it. */
  textWithLineBreak?: string;
  baseAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
  info: { title: string; subTitle: string };
  onOpenInfo?: () => void;
  /** Below the explanation, in points. */
  bottomSafeArea?: number;
}

/** A page's title, which explains itself in a drawer. */
export const TitleWithInfo = ({
  text,
  textWithLineBreak = text.replace(/ (\S+ <icon)/, '\n$1'),
  baseAppearance,
  boldAppearance,
  info,
  onOpenInfo,
  bottomSafeArea,
}: TitleWithInfoProps) => {
  const { spacing } = useDesignSystemTheme();
  const [isIconAlone, setIsIconAlone] = useState(false);
  const drawer = useRef<DrawerHandle>(null);
  const open = () => {
    onOpenInfo?.();
    drawer.current?.show();
  };
  return (
    <>
      <InfoText
        text={isIconAlone ? textWithLineBreak : text}
        baseProps={{ appearance: baseAppearance, accessibilityRole: 'header' }}
        tags={{ b: { appearance: boldAppearance } }}
        onPressIcon={open}
        onIconAlone={() => setIsIconAlone(true)}
      />
      <Drawer
        ref={drawer}
        bottomSafeArea={bottomSafeArea ?? pxToNumber(Platform.is('ios') ? spacing.s6 : spacing.s9)}
        dialog={{ label: info.title }}
      >
        <DrawerInfoContent {...info} />
      </Drawer>
    </>
  );
};
