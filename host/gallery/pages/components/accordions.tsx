/*
 * Shows accordions and expandable rows that differ in who decides what is open. The list of
 * questions gets a starting index and no handler, while the other examples hold their state with
 * useState and pass it down. A press changes that state, and the next render hands the new value
 * to the component together with the texts or icons that depend on it.
 */
import { View } from '@component-factory/base';
import {
  Accordion,
  AccordionItem,
  ComposedElement,
  ExpandableList,
  ExpandableListElement,
  type ExpandableListElementProps,
  Typography,
} from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const { NavDown, NavUp } = AurelleIconSet;
/**
 * Each pair becomes the props of one element, question to header.text and answer to body.text. It
 * is built once, so the list gets the same array on each render.
 */
const QUESTIONS: readonly ExpandableListElementProps[] = [
  ['O que são pagamentos previstos?', 'Despesas que se repetem, estimadas a partir dos movimentos dos últimos meses.'],
  ['Posso escondê-los?', 'Sim, nas definições dos pagamentos previstos.'],
  ['Contam para o saldo?', 'Não. O saldo conta apenas o que já foi movimentado.'],
].map(([question, answer]) => ({ header: { text: question }, body: { text: answer } }));

const row = { justifyContent: 'space-between', alignItems: 'center', gap: 12 } as const;
const space = { padding: 16 } as const;

/** Its parts are the caller's, and so is the decision whether it is open. */
const OfItsOwn = () => {
  const [isOpen, open] = useState(false);
  return (
    <ExpandableListElement
      hideArrow
      expanded={isOpen}
      onPress={() => open(!isOpen)}
      header={{
        containerProps: space,
        otherContent: (
          <View styles={row}>
            <Typography appearance="body-100-03">Regras do cofre</Typography>
            <Typography>{isOpen ? 'Ver menos' : 'Ver mais'}</Typography>
          </View>
        ),
      }}
      body={{ containerProps: space, otherContent: <Typography>Arredondar cada compra ao euro seguinte.</Typography> }}
    />
  );
};

/** Opens by a part of its header alone. */
const ByItsArrow = () => {
  // One flag feeds the row, the direction of the arrow and the state told to screen readers, so
  // the three agree.
  const [isOpen, open] = useState(false);
  return (
    <AccordionItem
      disableOnPress
      expanded={isOpen}
      divider={{ inside: true }}
      header={{
        startContent: {
          containerProps: space,
          content: (
            <View styles={row}>
              <Typography>Conta à ordem</Typography>
              <ComposedElement
                size="xSmall"
                icon={{ source: isOpen ? NavUp.Outline : NavDown.Outline }}
                onPress={() => open(!isOpen)}
                accessibility={{ accessibilityLabel: 'Saldos', accessibilityState: { expanded: isOpen } }}
              />
            </View>
          ),
        },
      }}
      body={{ containerProps: space, content: <Typography>Contabilístico 1 234,56 EUR</Typography> }}
    />
  );
};

const Outside = () => {
  // Indexes of the open months: 0 and 2 at first, Janeiro and Março.
  const [open, setOpen] = useState([0, 2]);
  // An open index is filtered out and a closed one appended: from [0, 2], a press on 1 gives [0,
  // 2, 1] and a press on 0 gives [2]. Both ways build a new array, since React skips the render
  // when it gets the same one back.
  const toggle = (index: number) => setOpen(open.includes(index) ? open.filter((other) => other !== index) : [...open, index]);
  return (
    <Accordion
      divider
      controlled="outside"
      expandedIndexes={open}
      onItemExpand={toggle}
      items={['Janeiro', 'Fevereiro', 'Março'].map((month) => ({
        header: { startContent: { content: <Typography appearance="body-100-03">{month}</Typography>, containerProps: space } },
        body: { content: <Typography>{`Movimentos de ${month}`}</Typography>, containerProps: space },
      }))}
    />
  );
};

export const Page = () => (
  <View sx={{ bg: 'color_01.50' }} styles={{ flexDirection: 'column', maxWidth: 420 }}>
    <ExpandableList divider autoCollapse initialExpandedIndex={0} items={QUESTIONS} />
    <OfItsOwn />
    <ByItsArrow />
    <Outside />
  </View>
);
