/*
 * Shows the shared Drawer with different contents and sizes. Example pairs an opening button with
 * a drawer and works it through a ref: show from outside, hide from the button within. Page then
 * varies the children and the drawer props.
 */
import { Box, type BoxHandle } from '@component-factory/base';
import { Button, InputField, Typography } from '@component-factory/components';
import { Drawer, type DrawerHandle, type DrawerProps } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

const ACCOUNTS = Array.from({ length: 40 }, (_, index) => `Conta ${index + 1}`);

const PLACES = ['Street', 'Door', 'Town', 'County', 'Country', 'Postcode'];
/**
 * Long on purpose of layout: only the Town field shows it, so one field of the form is taller than
 * its neighbours.
 */
const ERROR = 'This is how it is written on your letters. Please check it once more.';

/**
 * The remaining props are spread last, so a caller may replace the dialog or onCloseEnd set here;
 * replacing onCloseEnd would stop the count.
 */
const Example = ({ name, children, ...props }: DrawerProps & { name: string }) => {
  const drawer = useRef<DrawerHandle>(null);
  // Wraps the button and is handed to the drawer's dialog settings, tying the dialog to the
  // element that opened it.
  const opener = useRef<BoxHandle>(null);
  // Goes up when closing has ended, not when it is asked for. After one closing the button reads
  // "A question (1)".
  const [closings, setClosings] = useState(0);
  return (
    <>
      <Box ref={opener}>
        <Button size="medium" appearance="outline" onPress={() => drawer.current?.show()}>
          {closings > 0 ? `${name} (${closings})` : name}
        </Button>
      </Box>
      <Drawer ref={drawer} dialog={{ label: name, opener }} onCloseEnd={() => setClosings((count) => count + 1)} {...props}>
        <Box sx={{ ph: 's7' }} styles={{ flexDirection: 'column', gap: 16, width: '100%', flexShrink: 1 }}>
          <Typography appearance="subtitle-100-02">{name}</Typography>
          {children}
          <Button size="medium" onPress={() => drawer.current?.hide()}>
            Close
          </Button>
        </Box>
      </Drawer>
    </>
  );
};

/**
 * Scrolls by itself, so the title and the Close button around it stay out of the scrolled content.
 */
const Accounts = () => (
  <ScrollView>
    {ACCOUNTS.map((account) => (
      <Typography key={account} appearance="body-100-02" styles={{ paddingTop: 16 }}>
        {account}
      </Typography>
    ))}
  </ScrollView>
);

/**
 * In the long list the search field may not shrink, so a lack of height is taken from the
 * scrolling accounts instead of squeezing the input.
 */
export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 12 }}>
    <Example name="A question">
      <Typography>Shall the budget go?</Typography>
    </Example>
    <Example name="With an input">
      <InputField label="Name" />
    </Example>
    <Example name="With a form">
      {PLACES.map((place) => (
        <InputField key={place} size="xxLarge" label={place} errorMessage={place === 'Town' ? [ERROR] : []} />
      ))}
    </Example>
    <Example name="Above the bank’s bar" bottomSafeArea={80}>
      <Typography>It rests higher.</Typography>
    </Example>
    <Example name="A long list">
      <Box styles={{ flexShrink: 0 }}>
        <InputField label="Search" />
      </Box>
      <Accounts />
    </Example>
    <Example name="Of a fixed height" height={400} overlayProps={{}}>
      <Accounts />
    </Example>
  </Box>
);
