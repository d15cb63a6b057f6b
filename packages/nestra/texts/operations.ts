import type { Texts } from '@component-factory/base/texts';

export const operations = {
  operations: {
    amount: {
      add: {
        header: { pt: 'Adicionar dinheiro', en: 'Add money' },
        title: {
          pt: '<b>Quanto quer pôr</b> no objetivo {{goalName}}?',
          en: '<b>How much</b> would you like to add to goal {{goalName}}?',
        },
      },
      withdraw: {
        header: { pt: 'Retirar dinheiro', en: 'Withdraw money' },
        title: {
          pt: '<b>Quanto quer retirar</b> do objetivo {{goalName}}?',
          en: '<b>How much would you like to withdraw</b> from goal {{goalName}}?',
        },
        defaultBottomText: { pt: 'Tem <b>{{sourceVaultBalance}}</b> disponível', en: "You've got <b>{{sourceVaultBalance}}</b> available" },
        transferProof: { pt: 'Comprovativo', en: 'Transfer Proof' },
      },
    },
    confirmation: {
      add: {
        header: { pt: 'Adicionar dinheiro', en: 'Add money' },
        toast: { pt: 'Adicionado {{amount}} €', en: 'Added {{amount}} €' },
      },
      withdraw: {
        header: { pt: 'Retirar dinheiro', en: 'Withdraw money' },
      },
      otherTransfer: {
        pt: 'Foi feita outra transferência, de {{amount}} €, e não a que confirmou. Veja os movimentos.',
        en: 'Another transfer was made, of {{amount}} €, not the one that you confirmed. Check your movements.',
      },
      titleAmount: { pt: 'Vai transferir\n<b>{{amount}} €</b>', en: 'You will transfer\n<b>{{amount}} €</b>' },
      subtitle: { pt: '<b>{{goalName}}</b>\nficará com <b>{{amount}} €</b>', en: '<b>{{goalName}}</b>\nwill keep <b>{{amount}} €</b>' },
    },
    account: {
      withdraw: {
        header: { pt: 'Retirar dinheiro', en: 'Withdraw money' },
        title: { pt: '<b>Para onde quer</b> transferir os {{amount}} €?', en: '<b>Where would you</b> like to transfer {{amount}} €?' },
      },
    },
    inputError: { pt: 'Saldo disponível insuficiente', en: 'Insufficient funds available' },
    conclusion: {
      text: { pt: 'Já está! 👍', en: 'Done! 👍' },
      description: { pt: 'transferiu para\n<b>{{selectedDestination}}</b>', en: "You've transferred to\n<b>{{selectedDestination}}</b>" },
      link: { pt: 'Ir para {{selectedDestination}}', en: 'Go to {{selectedDestination}}' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const operationsQx = {
  operations: {
    account: {
      withdraw: {
        title: { pt: '<b>Para onde quer</b> transferir os {{amount}} EUR?', en: '<b>Where would you</b> like to transfer {{amount}} EUR?' },
      },
    },
    confirmation: {
      otherTransfer: {
        pt: 'Foi feita outra transferência, de {{amount}} EUR, e não a que confirmou. Veja os movimentos.',
        en: 'Another transfer was made, of {{amount}} EUR, not the one that you confirmed. Check your movements.',
      },
      titleAmount: { pt: 'Vai transferir\n<b>{{amount}} EUR</b>', en: 'Will transfer\n<b>{{amount}} EUR</b>' },
      subtitle: { pt: '<b>{{goalName}}</b>\nficará com <b>{{amount}} EUR</b>', en: '<b>{{goalName}}</b>\nwill keep <b>{{amount}} EUR</b>' },
      add: {
        toast: { pt: 'Adicionado {{amount}} EUR', en: 'Added {{amount}} EUR' },
      },
    },
  },
};
