import { Box } from '@component-factory/base';
import { useDispatch } from 'react-redux';
import type { CategoryTable } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { ImageCategoryItem } from './ImageCategoryItem.tsx';

export const CategoriesGrid = ({ categories: { ids, data } }: { categories: CategoryTable }) => {
  const dispatch = useDispatch();
  const { navigate } = useNestraNavigation();
  const choose = (id: string) => {
    dispatch(NestraActions.updateCategoryIdSelected(id));
    navigate(NestraPaths.NESTRA_NEW_GOAL_NAME_IMAGE);
  };
  return (
    <Box styles={{ width: '100%', flexWrap: 'wrap', justifyContent: 'center' }} sx={{ pv: 's6' }}>
      {ids.map((id, index) => (
        <ImageCategoryItem key={id} index={index} category={data[id]!} sizeCategories={ids.length} onPress={choose} />
      ))}
    </Box>
  );
};
