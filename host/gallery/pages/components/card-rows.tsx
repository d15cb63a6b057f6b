/*
 * Shows cards filled with the row types that Card offers. The first cards repeat one set of rows
 * per colour variant; the last keeps the default variant and shows custom titles, icons and end
 * content instead. There is no state: the texts, amounts included, are written out ready to show.
 */
import { type CardsRecord, View } from '@component-factory/base';
import { Card, Link, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { picture } from '../../picture.ts';

const { Calendar, Info } = AurelleIconSet;
/**
 * One object for the account and the recipient rows, so both show the same picture.
 */
const profile = { image: { source: picture } };
/**
 * Typed by the keys of the theme's card variants, so the compiler refuses a name that isn't among
 * them.
 */
const VARIANTS: readonly (keyof CardsRecord['variants'])[] = ['light', 'dark'];

/**
 * The variant is handed to the card and again to every row in it, so a row added here should get
 * it too, or it would be left at its own default.
 */
const Movements = ({ variant }: { variant: keyof CardsRecord['variants'] }) => (
  <Card variant={variant}>
    <Card.Header variant={variant} title={{ text: 'Débitos diretos' }} composedElement={{ icon: { source: Calendar.Outline } }} />
    <Card.Label variant={variant} title={{ text: 'Ativos' }} />
    <Card.Account
      variant={variant}
      profile={profile}
      middleContent={{ title: { text: 'Conta à ordem' }, accountNumber: { text: '0007 0000 1234 5678' } }}
    />
    <Card.PayService
      variant={variant}
      startContent={{ content: { icon: { source: Calendar.Outline } } }}
      middleContent={{ title: { text: 'Pagamento de serviços' }, text: { text: 'Entidade 20 789' } }}
    />
    <Card.Footer variant={variant} link={{ middleContent: 'Ver mais' }} title={{ text: 'Atualizado hoje' }} />
  </Card>
);

/**
 * In the last card, the header and recipient turn their dividers off one by one. A title comes
 * either as text or, with mode 'custom', as an element of the caller's, which is how the footer
 * holds a link.
 */
export const Page = () => (
  <View styles={{ flexDirection: 'column', maxWidth: 420 }}>
    {VARIANTS.map((variant) => (
      <Movements key={variant} variant={variant} />
    ))}
    <Card elevation={10} marginTop={0} marginLeft={8} marginRight={8}>
      <Card.Header
        divider={false}
        title={{ mode: 'custom', content: <Typography appearance="subtitle-200-04">Levantamento</Typography> }}
      />
      <Card.Recipient
        divider={false}
        profile={profile}
        middleContent={{ title: { text: 'Cartão de débito' }, label: { text: '**** 1234' } }}
      />
      <Card.TransactionListItem
        startContent={{ mode: 'custom', modeIcon: 'full', icon: { source: picture, styles: { width: 22 } } }}
        middleContent={{
          title: { text: 'ELETRICIDADE', textProps: { textCase: 'lower', appearance: 'body-100-01', fontWeight: 'semiStrong' } },
          description: { text: 'Todos os meses' },
        }}
        endContent={{ type: 'custom', textsContent: { title: { text: '-48,20 EUR' }, description: { text: '21 dez' } } }}
      />
      <Card.CategoryListItem
        startContent={{ icon: { source: Info.Outline } }}
        middleContent={{ title: { text: 'Casa' } }}
        endContent={{ title: { text: '320,00 EUR' } }}
      />
      <Card.Footer title={{ mode: 'custom', content: <Link middleContent="Ver todos" /> }} />
    </Card>
  </View>
);
