import type { IconComponent, IconForm } from '@component-factory/base';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';

type CategoryIcon = Readonly<Record<'default' | 'outline', IconForm>>;
export type CategoryIcons = Readonly<Record<CategoryDesign, CategoryIcon>>;

export const both = ({ Fill, Outline }: IconComponent): CategoryIcon => ({ default: Fill, outline: Outline });
export const outlined = ({ Outline }: IconComponent): CategoryIcon => ({ default: Outline, outline: Outline });
