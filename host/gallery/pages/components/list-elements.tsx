/*
 * Shows list rows in many states with fixed Portuguese sample data: navigation rows, category
 * rows, transaction rows and a text block with an icon. The sample objects at module level build
 * on one another by spreading, so a change to the base category row reaches the rows derived from
 * it. Most press handlers are empty; the transaction rows instead report presses and checkbox
 * changes into one local state, which is printed beneath them.
 */
import { View } from '@component-factory/base';
import {
  CategoryListItem,
  type CategoryListItemProps,
  ComposedElement,
  ListTextBlockElement,
  NavigationList,
  type NavigationListItemProps,
  TransactionListElement,
  Typography,
} from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const { Calendar, Check, NavRight } = AurelleIconSet;
const chevron = { content: <ComposedElement size="xSmall" icon={{ source: NavRight.Outline }} /> };
/**
 * Builds one navigation row from its text. The spread of `more` comes last and is shallow, so a
 * caller that passes `endContent` replaces the chevron entirely instead of merging with it.
 */
const choice = (text: string, more?: Partial<NavigationListItemProps>): NavigationListItemProps => ({
  middleContent: { content: <Typography appearance="body-100-03">{text}</Typography> },
  endContent: chevron,
  ...more,
});

/**
 * Base category row. `BUDGET` spreads it, and the page also uses it directly, once with its middle
 * texts replaced by `LONG`.
 */
const CATEGORY: CategoryListItemProps = {
  startContent: { icon: { source: Calendar.Outline } },
  middleContent: { title: { text: 'Supermercado' }, description: { text: 'Faltam 12 dias para o fim do ciclo de pagamentos' } },
  endContent: { title: { text: '180,00 EUR' }, description: { text: 'de 250,00 EUR' } },
};
/**
 * Two kinds of overlong text: a title with spaces, which can break between words, and a
 * description that is one unbroken word, which cannot. Keep the second free of spaces, or that
 * case is lost.
 */
const LONG = {
  title: { text: 'Supermercado do Bairro Azul da Avenida da República' },
  description: { text: 'SUPERMERCADODOBAIRROAZULDAAVENIDADAREPUBLICA' },
};
/**
 * The numbers agree with one another and need changing together: 180 of 250 is 72 per cent, and
 * the forecast of 260 exceeds 250 by the 10 named in the message.
 */
const BUDGET: CategoryListItemProps = {
  ...CATEGORY,
  progressBarProps: { progress: 72 },
  middleContentBottom: { title: { text: 'Previsto' } },
  endContentBottom: { description: { text: '260,00 EUR' } },
  bottomRowMessage: { description: { text: 'Pode passar o orçamento em 10,00 EUR.' } },
};

const Movements = () => {
  // Holds just the latest report; the row, the menu and the checkbox overwrite one another's text.
  const [told, tell] = useState('Nothing pressed');
  return (
    <>
      <TransactionListElement
        containerProps={{ backgroundColor: 'transparent', paddingBottom: 4 }}
        middleContent={{ title: { type: 'custom', content: <Typography appearance="microcopy-100-02">Hoje</Typography> } }}
      />
      <TransactionListElement
        divider
        onPress={() => tell('Row')}
        startContent={{ icon: { source: Check.Outline } }}
        middleContent={{ title: { text: 'Reforço do cofre' }, description: { text: 'Arredondamento' } }}
        endContent={{
          type: 'menu',
          // Reports a different word from the row's own `onPress`, so the text below tells which
          // handler ran last.
          onPress: () => tell('Menu'),
          textsContent: { title: { text: '+0,35 EUR', textProps: { colorToken: 'secondary-light' } }, description: { text: '120,35 EUR' } },
        }}
      />
      <TransactionListElement
        startContent={{ icon: { source: Calendar.Outline } }}
        middleContent={{ title: { text: 'Água', textProps: { textCase: 'none' } }, description: { text: 'Débito direto' } }}
        endContent={{ type: 'checkbox', checkboxProps: { onChange: (checked) => tell(`Checked: ${checked}`) } }}
      />
      <TransactionListElement
        startContent={{ icon: { source: Calendar.Outline } }}
        middleContent={LONG}
        endContent={{ type: 'custom', textsContent: { title: { text: '-1.248,20 EUR' }, description: { text: '21 dez' } } }}
      />
      <Typography>{told}</Typography>
    </>
  );
};

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 24, maxWidth: 420 }}>
    <NavigationList
      divider
      backgroundColor="#FFFFFF"
      borderRadius={8}
      items={[
        choice('Perguntas frequentes', {
          // The empty handler lets the row receive a press handler while the page itself does
          // nothing.
          onPress: () => {},
          startContent: { content: <ComposedElement icon={{ source: Check.Outline }} /> },
        }),
        choice('Ainda não disponível', { onPress: () => {}, disabled: true }),
        choice('Como posso alterar a conta de onde sai o dinheiro das minhas poupanças?', { onPress: () => {} }),
        choice('Falar connosco', { onPress: () => {} }),
      ]}
    />
    <View styles={{ flexDirection: 'column' }}>
      <CategoryListItem {...CATEGORY} divider onPress={() => {}} />
      <CategoryListItem {...CATEGORY} middleContent={LONG} divider />
      <CategoryListItem {...BUDGET} shadow radius />
      <CategoryListItem {...BUDGET} loading />
      <CategoryListItem
        middleContent={{
          title: { text: 'Lisboa, Baixa' },
          description: { text: 'Rua da Prata 12, rés do chão esquerdo, junto ao elevador\nLisboa' },
        }}
        endContent={{ type: 'custom', content: <Typography appearance="body-100-03">1,2km</Typography> }}
      />
    </View>
    <View styles={{ flexDirection: 'column' }}>
      <Movements />
    </View>
    <ListTextBlockElement
      title={{ text: 'IBAN', icon: { onPress: () => {} } }}
      description={{ text: 'PT50 0007 0000 1234 5678', icon: {} }}
    />
  </View>
);
