import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { CustomCategorizationDisclaimer } from '../hints/CustomCategorizationDisclaimer.tsx';
import { TagsCoachMark } from '../hints/TagsCoachMark.tsx';
import { ItemSeparatorComponent } from '../headers/ItemSeparatorComponent.tsx';
import { keyOf } from './keyOf.ts';
import { SectionRow } from './SectionRow.tsx';
import type { TransactionsListSectionsProps } from './TransactionsListSectionsProps.ts';

/** A few rows within a larger page, all drawn at once. */
export const PreviewSections = ({ data, ...props }: TransactionsListSectionsProps) => {
  const { showSearchHighlights = false, searchText, iconSize, disableMultipleSelection, disableScroll = false, onScroll } = props;
  return (
    <ScrollView
      bounces={false}
      scrollEnabled={!disableScroll}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {props.listHeaderComponent}
      {data.length === 0 ? (
        props.listEmptyComponent
      ) : (
        <>
          <TagsCoachMark />
          {props.searchComponent}
          <CustomCategorizationDisclaimer />
          {data.map((row, index) => (
            <Fragment key={keyOf(data, index)}>
              <SectionRow
                isDashboard
                row={row}
                index={index}
                iconSize={iconSize}
                searchText={showSearchHighlights ? searchText : undefined}
                disableMultipleSelection={disableMultipleSelection}
              />
              <ItemSeparatorComponent leadingItem={row} trailingItem={data[index + 1]} />
            </Fragment>
          ))}
          {props.listFooterComponent}
        </>
      )}
    </ScrollView>
  );
};
