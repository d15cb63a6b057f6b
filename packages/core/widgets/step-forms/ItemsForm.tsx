import { Box } from '@component-factory/base';
import { Keyboard } from 'react-native';
import { ExpandableItem } from './ExpandableItem.tsx';
import { useFormContext } from './FormProvider.tsx';
import type { FormItem } from './formReducer.ts';
import { useFormStylesheet } from './useFormStylesheet.ts';

/** The steps of the form around, of which one is open. */
export const ItemsForm = ({ components }: { components: readonly FormItem[] }) => {
  const itemsState = useFormContext(({ state }) => state?.itemsState);
  const currentIndex = useFormContext(({ state }) => state?.currentIndex);
  const formContext = useFormContext((form) => form.formContext);

  const open = (indexItem: number) => {
    Keyboard.dismiss();
    formContext?.setCurrentIndex({ indexItem });
  };
  return (
    <Box styles={useFormStylesheet().components}>
      {components.map(({ header, content }, index) => {
        const { hidden, disable } = itemsState?.[index] ?? {};
        if (hidden) return null;
        return (
          <ExpandableItem
            // oxlint-disable-next-line react/no-array-index-key -- a step is its place
            key={index}
            isExpanded={index === currentIndex}
            disable={disable}
            smallVersion={header}
            detailVersion={content}
            onPress={() => open(index)}
          />
        );
      })}
    </Box>
  );
};
