/*
 * Shows the MenuCallout on light and dark grounds and with a word as its opener. Each Menu holds
 * the open state itself and passes it down, so the callout opens and closes only as its callbacks
 * set that state.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { MenuCallout, type MenuCalloutProps } from '@vantor/core/screen-kit';
import { useState } from 'react';

const { Calendar, Govern, Search } = AurelleIconSet;
const ACTIONS = [
  { title: 'Histórico', iconSource: Calendar.Outline },
  { title: 'Procurar', iconSource: Search.Outline },
  { title: 'Falar com um assistente', iconSource: Govern.Outline, disabled: true },
];

const Menu = ({ name, ...props }: Partial<MenuCalloutProps> & { name: string }) => {
  const [visible, setVisible] = useState(false);
  // Holds the choice from the press until the closing animation ends; only then is it copied to
  // opened, which the heading shows. Choosing "Procurar" therefore changes the heading after the
  // menu has gone. Until a first choice is made both are undefined and the heading falls back to
  // the name.
  const [chosen, setChosen] = useState<string>();
  const [opened, setOpened] = useState<string>();
  const items = ACTIONS.map(({ title, iconSource, disabled }) => ({
    title,
    iconSource,
    disabled,
    // Closes the menu as well, since visible is controlled here.
    onPress: () => {
      setChosen(title);
      setVisible(false);
    },
  }));
  return (
    <Box
      sx={{ p: 's6', bg: props.variant === 'dark' ? 'color_01.500' : 'color_01.70' }}
      styles={{ alignItems: 'center', justifyContent: 'space-between' }}
    >
      <Typography colorToken={props.variant === 'dark' ? 'primary-dark' : 'primary-light'}>{opened ?? name}</Typography>
      <MenuCallout
        {...props}
        itemsCallout={items}
        visible={visible}
        onShowCallout={() => setVisible(true)}
        onHideCallout={() => setVisible(false)}
        onAnimationEnd={() => setOpened(chosen)}
      />
    </Box>
  );
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 12 }}>
    <Menu name="On a light header" />
    <Menu name="On a dark header" variant="dark" />
    <Menu name="By a word" textCalloutComponent={<Typography appearance="body-100-02">Editar</Typography>} />
  </Box>
);
