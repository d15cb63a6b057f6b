import type { IconForm } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';

/** Tells a kind of rule, in the first brand. */
export const RuleTypeIcon = ({ icon }: { icon?: IconForm }) => (
  <ComposedElement size="small" mode="full" icon={icon && { source: icon }} fill="color_02.100" />
);
