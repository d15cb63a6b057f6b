import { Box, type ElementSizeKey, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, ComposedElement, ExpandableListElement, Link, Typography } from '@component-factory/components';
import { NavDown, NavRight, NavUp } from '@component-factory/icons/aurelle';
import { ChevronDown, ChevronUp } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import type { DmmFaqEntry } from '#state/faqs/types.ts';
import { useRedirect } from './useRedirect.ts';

interface FaqsSearchItemProps {
  item: DmmFaqEntry;
  isExpanded: boolean;
  onPress: () => void;
  /** Another question follows. */
  hasDivider: boolean;
}

interface Look {
  question: TypographyAppearance;
  answer: TypographyAppearance;
  bold: TypographyAppearance;
  iconDown: IconForm;
  iconUp: IconForm;
  iconSize: ElementSizeKey;
  linkIcon?: IconForm;
  dividerColor: 'color_01.80' | 'color_01.70';
}

const useLook = createLook<Look>({
  tvq: {
    question: 'body-100-04',
    answer: 'body-100-02',
    bold: 'body-100-04',
    iconDown: NavDown.Outline,
    iconUp: NavUp.Outline,
    iconSize: 'small',
    linkIcon: NavRight.Outline,
    dividerColor: 'color_01.80',
  },
  qx: {
    question: 'body-100-02',
    answer: 'body-100-01',
    bold: 'body-100-02',
    iconDown: ChevronDown.Fill,
    iconUp: ChevronUp.Fill,
    iconSize: 'xSmall',
    dividerColor: 'color_01.70',
  },
});

const MOST_LINES = 3;

/** A question that opens with its answer. */
export const FaqsSearchItem = ({ item, isExpanded, onPress, hasDivider }: FaqsSearchItemProps) => {
  const look = useLook();
  const redirect = useRedirect(item.redirectActionType);
  const question = (
    <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }} sx={{ gap: 's6' }}>
      <Typography appearance={look.question} numberOfLines={MOST_LINES} styles={{ flexShrink: 1 }}>
        {item.question}
      </Typography>
      <ComposedElement size={look.iconSize} fill="color_01.400" icon={{ source: isExpanded ? look.iconUp : look.iconDown }} />
    </Box>
  );
  const answer = (
    <Box styles={{ flexDirection: 'column', alignItems: 'flex-start' }} sx={{ gap: 's6' }}>
      <ComposableTypography
        text={item.answerHtml || item.answer}
        baseProps={{ appearance: look.answer }}
        tags={{ b: { appearance: look.bold } }}
      />
      {redirect && (
        <Link size="medium" appearance="primary" middleContent={redirect.text} endContent={look.linkIcon} onPress={redirect.open} />
      )}
    </Box>
  );
  return (
    <ExpandableListElement
      hideArrow
      expanded={isExpanded}
      onPress={onPress}
      divider={hasDivider && { props: { backgroundColor: look.dividerColor } }}
      header={{ otherContent: question }}
      body={{ otherContent: answer }}
    />
  );
};
