import { Box, type ImageSource } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Credit, NavRight, Several } from '@component-factory/icons/aurelle';
import { ChevronRight, Pie2, TargetArrow } from '@component-factory/icons/solenne';
import { createLook, Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { type BudgetChoice, budgetChoices } from './budgetChoices.ts';

interface CreateBudgetDrawerProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
  /** Leaves only the dashboard below the page that is chosen. */
  removeIntermediateRoutesOnNavigate?: boolean;
}

const useLook = createLook({
  tvq: {
    drawerBorderRadius: 'large',
    titleAppearance: 'subtitle-200-04',
    itemTitleAppearance: 'body-100-03',
    itemDescriptionAppearance: 'microcopy-100-02',
    icons: { general: Credit.Outline, byCategory: Several.Outline, arrow: NavRight.Outline },
    iconColor: 'color_02.100',
  },
  qx: {
    titleAppearance: 'subtitle-200-01',
    itemTitleAppearance: 'body-100-02',
    itemDescriptionAppearance: 'microcopy-100-01',
    icons: { general: TargetArrow.Outline, byCategory: Pie2.Outline, arrow: ChevronRight.Outline },
  },
} as const);

/** Asks which budget the customer wants to create, and leads there once it has gone. */
export const CreateBudgetDrawer = ({ drawerRef, removeIntermediateRoutesOnNavigate = false }: CreateBudgetDrawerProps) => {
  const { icons, iconColor, ...look } = useLook();
  const { t } = useTranslation();
  const { navigate, openAboveDashboard, canOpen } = useDmmNavigation();
  const chosen = useRef<BudgetChoice>(undefined);
  const title = t('DMM.budgets.createBudget.title');

  const choose = (choice: BudgetChoice) => {
    DmmFirebaseActionEventsCreators.generalView[choice.event]();
    chosen.current = choice;
    drawerRef.current?.hide();
  };
  const openChosen = () => {
    const choice = chosen.current;
    chosen.current = undefined;
    if (choice) (removeIntermediateRoutesOnNavigate ? openAboveDashboard : navigate)(choice.route);
  };
  const icon = (source: ImageSource) => <ComposedElement size="small" mode="full" icon={{ source }} fill={iconColor} />;
  return (
    <Drawer ref={drawerRef} borderRadius={look.drawerBorderRadius} dialog={{ label: title }} onCloseEnd={openChosen}>
      <Typography appearance={look.titleAppearance} colorToken="primary-light" sx={{ mh: 's7', mb: 's4' }}>
        {title}
      </Typography>
      {budgetChoices
        .filter(({ route }) => canOpen(route))
        .map((choice, index) => (
          <DmmNavigationListItem
            key={choice.name}
            height={85}
            divider={index === 0}
            onPress={() => choose(choice)}
            startContent={{ content: icon(icons[choice.name]) }}
            middleContent={{
              content: (
                <Box styles={{ flexDirection: 'column', flexShrink: 1 }}>
                  <Typography appearance={look.itemTitleAppearance}>{t(`DMM.budgets.createBudget.${choice.name}.title`)}</Typography>
                  <Typography appearance={look.itemDescriptionAppearance} colorToken="secondary-light">
                    {t(`DMM.budgets.createBudget.${choice.name}.description`)}
                  </Typography>
                </Box>
              ),
            }}
            endContent={{ content: icon(icons.arrow) }}
          />
        ))}
    </Drawer>
  );
};
