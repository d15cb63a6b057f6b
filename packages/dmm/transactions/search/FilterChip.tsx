import { Tag, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';

interface FilterChipProps {
  title: string;
  onPress: () => void;
}

const useLook = createLook({
  tvq: {
    backgroundColor: 'color_01.80',
    appearance: 'microcopy-75-03',
    color: 'color_01.400',
    closeIcon: NavClose.Outline,
    closeIconFill: 'color_01.400',
  },
  qx: {
    backgroundColor: 'color_01.70',
    appearance: 'microcopy-75-06',
    color: 'color_01.500',
    closeIcon: Close.Outline,
    closeIconFill: 'color_01.100',
  },
} as const);

/** A filter in force. A press removes it. */
export const FilterChip = ({ title, onPress }: FilterChipProps) => {
  const { backgroundColor, closeIcon, closeIconFill, ...label } = useLook();
  return (
    <Tag
      size="xSmall"
      backgroundColor={backgroundColor}
      accessibility={{ accessibilityLabel: `${useActionLabels().clear}: ${title}` }}
      onPress={onPress}
    >
      <Tag.Label {...label}>{title}</Tag.Label>
      <Tag.EndIcon icon={{ source: closeIcon }} fill={closeIconFill} />
    </Tag>
  );
};
