import { Box } from '@component-factory/base';
import {
  Animation,
  ComposableTypography,
  DebounceButton,
  ExpandableListElement,
  Link,
  type LinkProps,
} from '@component-factory/components';
import { Lamp, NavClose } from '@component-factory/icons/aurelle';
import { ConfirmationOperation } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { BannerExpandableHeader, type BannerIcon } from './BannerExpandableHeader.tsx';
import { CardFrame } from './CardFrame.tsx';

export interface BannerButton {
  text: string;
  onPress: () => void;
  /** Shows that it works, and takes no press. */
  isRunning?: boolean;
}

interface BannerExpandableProps {
  headerTitle: string;
  headerIconLeft: BannerIcon;
  contentText: string;
  button?: BannerButton;
  link?: Pick<LinkProps, 'onPress' | 'middleContent' | 'startContent'>;
}

const fade = (isExpanded: boolean) => ({ opacity: { value: isExpanded ? 1 : 0, duration: 100, delay: 50 } });
const slide = (value: number) => ({ value, duration: 200 });

/** The first brand's banner, which the customer can fold. */
export const BannerExpandable = ({ headerTitle, headerIconLeft, contentText, button, link }: BannerExpandableProps) => {
  const [isExpanded, expand] = useState(true);
  const header = (
    <BannerExpandableHeader headerTitle={headerTitle} iconLeft={headerIconLeft} iconRight={isExpanded ? NavClose.Outline : Lamp.Outline} />
  );
  const body = (
    <Box styles={{ flexDirection: 'column' }} sx={{ p: 's6', gap: 's6' }}>
      <Animation
        generic={fade(isExpanded)}
        transform={{ translateX: slide(isExpanded ? 0 : -15), translateY: slide(isExpanded ? 0 : -18) }}
      >
        <ComposableTypography text={contentText} baseProps={{ appearance: 'body-100-02' }} tags={{ b: { appearance: 'body-100-04' } }} />
      </Animation>
      {(button ?? link) && (
        <Animation generic={fade(isExpanded)} transform={{ translateY: slide(isExpanded ? 0 : -100) }}>
          <Box styles={{ flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' }} sx={{ gap: 's7' }}>
            {link && <Link size="small" {...link} />}
            {button && (
              <DebounceButton
                size="small"
                operationStatus={button.isRunning ? ConfirmationOperation.loading : undefined}
                onPress={button.onPress}
              >
                {button.text}
              </DebounceButton>
            )}
          </Box>
        </Animation>
      )}
    </Box>
  );
  return (
    <CardFrame>
      <ExpandableListElement
        hideArrow
        expanded={isExpanded}
        onChange={expand}
        header={{ otherContent: header, containerProps: { padding: 0 } }}
        body={{ otherContent: body, containerProps: { padding: 0 } }}
      />
    </CardFrame>
  );
};
