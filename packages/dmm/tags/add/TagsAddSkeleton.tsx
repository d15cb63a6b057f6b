import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';

const ROWS = [
  [72, 64, 112],
  [100, 82],
];

export const TagsAddSkeleton = () => {
  const { t } = useTranslation();
  const typography = useGetMappingTypography();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ p: 's7', gap: 's6' }}>
      <Typography appearance={typography['subtitle-100-04']}>{t('DMM.tags.addTagsTitle')}</Typography>
      <SkeletonLight width={32} height={16} borderRadius={4} />
      {ROWS.map((widths) => (
        <Box key={widths.join()} sx={{ gap: 16 }}>
          {widths.map((width) => (
            <SkeletonLight key={width} width={width} height={32} borderRadius={8} />
          ))}
        </Box>
      ))}
    </Box>
  );
};
