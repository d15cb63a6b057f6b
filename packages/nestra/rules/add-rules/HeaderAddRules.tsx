import { Header, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface HeaderAddRulesProps {
  /** Leaves the page. */
  onPress: () => void;
}

const HeaderAddRulesTvq = ({ onPress }: HeaderAddRulesProps) => <Header noBack onPressClose={onPress} />;
const HeaderAddRulesQx = ({ onPress }: HeaderAddRulesProps) => (
  <Header headerTitle={useTranslation().t('nestra.rules.titleAddRules')} onPressBack={onPress} />
);

export const HeaderAddRules = withMultiApp({ tvq: HeaderAddRulesTvq, qx: HeaderAddRulesQx });
