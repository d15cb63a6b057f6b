import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, withMultiApp } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { ScrollView } from 'react-native';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { TipBannerRuleTvq } from '#rules/tip/TipBannerRuleTvq.tsx';
import { useRules } from '#rules/useRules.ts';
import { UnlessOutdated } from '#vault-changes/UnlessOutdated.tsx';
import { UnsureNotice } from '#vault-changes/UnsureNotice.tsx';
import { useRenewedVaults } from '#vault-changes/useRenewal.ts';
import { AlertRule } from './AlertRule.tsx';
import { ContentAddRulesQx } from './ContentAddRulesQx.tsx';
import { ContentAddRulesTvq } from './ContentAddRulesTvq.tsx';
import { DescriptionAddRules } from './DescriptionAddRules.tsx';
import { HeaderAddRules } from './HeaderAddRules.tsx';
import { useWayBack } from './useWayBack.ts';

const TipBanner = withMultiApp({ tvq: TipBannerRuleTvq, qx: AlertRule });
const ContentAddRules = withMultiApp({ tvq: ContentAddRulesTvq, qx: ContentAddRulesQx });
const SCROLLED = { flexGrow: 1 } as const;

/** The selected vault's rules, and those that it can still get. */
export const AddRulesPage = () => {
  const { params = {} } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_ADD_RULES>();
  const rules = useRules();
  const { leave, pageBelow } = useWayBack();
  useRenewedVaults();
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRules(), []));
  return (
    <ContainerWhiteGrow>
      <HeaderAddRules onPress={leave} />
      <ScrollView contentContainerStyle={SCROLLED}>
        <Box styles={{ flexDirection: 'column', flexGrow: 1 }} sx={{ gap: 's7' }}>
          <DescriptionAddRules rules={rules} />
          <UnsureNotice />
          {rules.length === 0 && <TipBanner {...params} />}
          <UnlessOutdated>
            <ContentAddRules rules={rules} pageBelow={pageBelow} />
          </UnlessOutdated>
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
