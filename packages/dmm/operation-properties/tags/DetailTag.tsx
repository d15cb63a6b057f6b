import { type ColorToken, type ElementSizeKey, type TypographyColorToken, useColorToken } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { TagChip } from './TagChip.tsx';

interface DetailTagProps {
  tagId: string;
  tagName: string;
  onDeleteTag: (tagId: string) => void;
  /** The tag can't be taken off. */
  isExcludedFromAnalysis?: boolean;
}

interface Colors {
  chip: ColorToken;
  name: TypographyColorToken;
  mark: ColorToken;
  markCircle: ColorToken;
}
interface Look {
  markSize: ElementSizeKey;
  usual: Colors;
  excluded: Colors;
}

const useLook = createLook<Look>({
  tvq: {
    markSize: 'xSmall',
    usual: { chip: 'color_01.80', name: 'primary-light', mark: 'color_01.400', markCircle: 'color_01.80' },
    excluded: { chip: 'color_01.60', name: 'interaction-03-90', mark: 'color_01.100', markCircle: 'color_01.60' },
  },
  qx: {
    markSize: 'xxxSmall',
    usual: { chip: 'color_01.70', name: 'primary-light', mark: 'color_01.300', markCircle: 'color_01.50' },
    excluded: { chip: 'color_01.60', name: 'secondary-light', mark: 'color_01.100', markCircle: 'color_01.50' },
  },
});

/** A tag of a transaction. A press takes it off. */
export const DetailTag = ({ tagId, tagName, onDeleteTag, isExcludedFromAnalysis = false }: DetailTagProps) => {
  const { t } = useTranslation();
  const icons = useGetMappingIcons();
  const toColor = useColorToken();
  const { markSize, ...looks } = useLook();
  const colors = looks[isExcludedFromAnalysis ? 'excluded' : 'usual'];
  return (
    <TagChip
      label={tagName}
      labelColor={colors.name}
      backgroundColor={colors.chip}
      accessibilityLabel={`${t('DMM.tags.removeTags')}: ${tagName}`}
      disabled={isExcludedFromAnalysis}
      onPress={() => onDeleteTag(tagId)}
      endContent={
        <ComposedElement
          size={markSize}
          fill={colors.mark}
          icon={{ source: icons[IconsKeys.CloseO] }}
          container={{ styles: { backgroundColor: toColor(colors.markCircle) } }}
        />
      }
    />
  );
};
