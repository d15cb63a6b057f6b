import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomCategorizationDisclaimer } from '../hints/CustomCategorizationDisclaimer.tsx';
import { TagsCoachMark } from '../hints/TagsCoachMark.tsx';
import { ItemSeparatorComponent } from '../headers/ItemSeparatorComponent.tsx';
import { DIMMED } from './dimmed.ts';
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
          <View style={props.isSearching && DIMMED}>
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
          </View>
          {props.listFooterComponent}
        </>
      )}
    </ScrollView>
  );
};
