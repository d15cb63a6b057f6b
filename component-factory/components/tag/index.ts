/*
 * Joins the container and its parts into one component, used as Tag with Tag.Label inside.
 * Object.assign puts the parts on TagContainer itself, not on a copy.
 */
import { TagContainer } from './Tag.tsx';
import { TagBadge } from './TagBadge.tsx';
import { TagEndIcon } from './TagEndIcon.tsx';
import { TagIcon } from './TagIcon.tsx';
import { TagLabel } from './TagLabel.tsx';

export const Tag = Object.assign(TagContainer, { Label: TagLabel, Icon: TagIcon, EndIcon: TagEndIcon, Badge: TagBadge });
export type { TagProps } from './Tag.tsx';
export { TagContext, type TagContextValue, useTagContext } from './TagContext.ts';
export type { TagEndIconProps } from './TagEndIcon.tsx';
export type { TagLabelProps } from './TagLabel.tsx';
