export { Widgets } from './activity/Widgets.tsx';
export { CategoriesCarrousel } from './categories/CategoriesCarrousel.tsx';
export { DrawerCategories } from './categories/DrawerCategories.tsx';
export { PieChart, PieChartWithOuterIcons, PieChartWithOuterLabels } from './pie-chart/index.ts';
export { SearchMoreButtonAnimated } from './search/SearchMoreButtonAnimated.tsx';
export { GeneralViewUpperArea } from './summary/GeneralViewUpperArea.tsx';
export { SegmentControlIncomeExpenses } from './switch/SegmentControlIncomeExpenses.tsx';
