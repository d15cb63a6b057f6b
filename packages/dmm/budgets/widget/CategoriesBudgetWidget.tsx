import { ReanimatedCarousel } from '@vantor/core/widgets';
import { useState } from 'react';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { useWidgetWidth } from '#widgets/frame/useWidgetWidth.ts';
import { BudgetGraph } from '../graph/BudgetGraph.tsx';
import { BudgetCategoryIcon } from './BudgetCategoryIcon.tsx';
import { BudgetStatus } from './BudgetStatus.tsx';
import { type BudgetCard, useBudgetCards } from './useBudgetCards.ts';
import { useOpenBudget } from './useOpenBudget.ts';

/** Of the card, on both sides of its content. */
const MARGINS = 35;

const BudgetRing = ({ categoryId, budgetAmount, spentAmount, upcomingAmount }: BudgetCard) => (
  <BudgetGraph
    size={70}
    gap={4}
    stroke={8}
    spent={spentAmount}
    totalAmount={budgetAmount}
    upcomingAmount={upcomingAmount}
    description={categoryId !== '' && <BudgetCategoryIcon categoryId={categoryId} />}
  />
);

const BudgetCards = ({ cards }: { cards: BudgetCard[] }) => {
  const width = useWidgetWidth() - MARGINS;
  const [index, setIndex] = useState(0);
  const shown = cards[index] ?? cards[0];
  const press = useOpenBudget(shown?.categoryId ? 'widgetCategoryBudget' : 'widgetCategoryBudgetTotal');
  return (
    <>
      <WidgetContent onPress={press}>{shown && <BudgetStatus {...shown} />}</WidgetContent>
      <ReanimatedCarousel
        data={cards}
        carouselWidth={width}
        itemDimensions={{ width, height: 80 }}
        showNavigationDots
        onChange={setIndex}
        onItemPress={press}
      >
        {(card) => <BudgetRing {...card} />}
      </ReanimatedCarousel>
    </>
  );
};

/** The budgets of categories, to swipe through. In another order they start again at the first. */
export const CategoriesBudgetWidget = () => {
  const cards = useBudgetCards();
  return <BudgetCards key={cards.map(({ categoryId }) => categoryId).join()} cards={cards} />;
};
