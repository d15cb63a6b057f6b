import { Box, type ElementSizeKey, type SearchInputSurface, withTheme, type WithTheme } from '@component-factory/base';
import { type ComponentType, Fragment, type ReactNode, useState } from 'react';
import { RoundButtonExpanded, type RoundButtonExpandedProps } from '#round-button-expanded/index.ts';
import { SearchInput, type SearchInputProps } from './SearchInput.tsx';

type FilterButtonProps = Partial<Omit<RoundButtonExpandedProps, 'mode' | 'size'>> & {
  label: string;
  /** How many filters are on; without it the short button shows an icon. */
  filterNumber?: number;
};

export type SearchProps = {
  searchInputProps?: SearchInputProps & { inputProps?: { autoFocus?: boolean } };
  buttonProps: FilterButtonProps;
  surface?: SearchInputSurface;
  /** Wins over `surface`. */
  variant?: SearchInputSurface;
  size?: ElementSizeKey;
  /** Stands around the input, to make a button of it for instance. */
  InputWrapper?: ComponentType<{ children: ReactNode }>;
};

const SearchBar = ({
  theme: { search },
  searchInputProps,
  buttonProps: { label, filterNumber, ...button },
  surface = 'light',
  variant = surface,
  size = 'medium',
  InputWrapper = Fragment,
}: SearchProps & { theme: WithTheme<'search'> }) => {
  const { inputProps, ...input } = searchInputProps ?? {};
  const autoFocus = inputProps?.autoFocus ?? false;
  const [mode, setMode] = useState<RoundButtonExpandedProps['mode']>(autoFocus ? 'collapsed' : 'expanded');
  const { filterImage, ...look } = search.button;
  return (
    <Box styles={{ flex: 1, width: '100%', gap: 8 }}>
      <InputWrapper>
        <SearchInput
          size={size}
          {...input}
          native={{ autoFocus, ...input.native }}
          onFocus={() => {
            input.onFocus?.();
            setMode('collapsed');
          }}
          onBlur={() => {
            input.onBlur?.();
            setMode('expanded');
          }}
          surface={variant}
        />
      </InputWrapper>
      <RoundButtonExpanded
        expandedContent={label}
        {...look}
        minimizedContent={
          filterNumber === undefined
            ? { type: 'icon', source: filterImage }
            : { type: 'text', text: String(filterNumber), iconContrastFill: true }
        }
        variant={variant === 'dark' || surface === 'dark' ? 'dark' : 'light'}
        {...button}
        mode={mode}
        size={input.size ?? size}
      />
    </Box>
  );
};

/** A search field beside the button for filters, which gives it room while it is used. */
export const Search = withTheme('search')(SearchBar);
