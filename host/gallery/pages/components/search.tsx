import { type SearchInputSurface, View } from '@component-factory/base';
import { Search, SearchInput, type SearchInputProps, Typography } from '@component-factory/components';
import { useState } from 'react';

const SURFACES = { light: 'color_01.50', neutral: 'color_01.70', dark: 'color_01.400' } as const;
const LIST = ['Rent', 'Restaurant', 'Refund', 'Salary', 'Savings', 'Supermarket'];

const Found = (props: SearchInputProps) => {
  const [words, search] = useState('');
  return (
    <View styles={{ flexDirection: 'column', gap: 12 }}>
      <SearchInput placeholder="Search payments" onChangeValue={search} {...props} />
      <Typography>{LIST.filter((text) => text.toLowerCase().includes(words.toLowerCase())).join(', ') || 'Nothing found'}</Typography>
    </View>
  );
};

const Surface = ({ surface }: { surface: SearchInputSurface }) => (
  <View sx={{ bg: SURFACES[surface], p: 's6' }} styles={{ flexDirection: 'column', gap: 12 }}>
    <SearchInput surface={surface} placeholder="Search" />
    <SearchInput surface={surface} placeholder="Search" defaultValue="Rent" />
    <SearchInput surface={surface} placeholder="Search" disabled />
    <Search surface={surface} searchInputProps={{ label: 'Search' }} buttonProps={{ label: 'Filters' }} />
    <Search surface={surface} searchInputProps={{ label: 'Search' }} buttonProps={{ label: 'Filters', filterNumber: 3 }} />
  </View>
);

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 420 }}>
    <Found />
    <Found size="large" />
    {(['light', 'neutral', 'dark'] as const).map((surface) => (
      <Surface key={surface} surface={surface} />
    ))}
  </View>
);
