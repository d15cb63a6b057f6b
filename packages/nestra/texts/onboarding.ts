import type { Texts } from '@component-factory/base/texts';

export const onboarding = {
  onboarding: {
    stories: {
      screen: {
        '1': {
          pt: '<b>Quer tornar um sonho realidade?</b> Comece por criar um objetivo de poupança...',
          en: '<b>Want to make a dream come true?</b> Start by creating a savings goal...',
        },
        '2': {
          pt: 'Entretanto, <b>crie uma reserva de emergência</b> para nunca ficar sem chão',
          en: "In the meantime <b>set up an emergency fund</b> to ensure you're never down and out",
        },
        '3': { pt: 'Depois, é só ver <b>o seu sonho tornar-se realidade</b> 😊', en: 'Then just watch <b>your dream come true</b> 😊' },
      },
      skipLink: { pt: 'Saltar', en: 'Skip' },
    },
    start: {
      title1: { pt: 'Bem-vindo ao', en: 'Welcome to' },
      title2: { pt: 'Nestra', en: 'Nestra!' },
      list: {
        '1': { pt: 'Ponha e tire dinheiro <b>sempre que quiser</b>', en: "Put and take out your money <b>as often as you'd like</b>" },
        '2': { pt: 'Sem <b>montantes mínimos, custos</b> ou <b>prazos</b>', en: 'No <b>minimum amounts, charges,</b> or <b>terms</b>' },
        '3': {
          pt: 'Tudo automático, <b>com regras personalizadas</b> por si',
          en: 'All automatic, <b>customize the rules</b> your own way',
        },
      },
      link: { pt: 'Como funciona o Nestra?', en: 'How does Nestra work?' },
      button: { pt: 'Continuar', en: 'Continue' },
      stepsBanner: {
        title: { pt: 'Como configurar?', en: 'How to set Nestra?' },
        text: {
          pt: 'Para usar o Nestra, tem de associar uma conta à ordem à sua nova conta Nestra, <b>sem custos</b>.\n\nÉ simples e rápido, e os passos explicam tudo.',
          en: "To use Nestra, you need to link a current account to your new Nestra account, <b>free of charge</b>.\n\nIt's quick and simple, and the steps explain everything.",
        },
        steps: {
          step1: {
            title: { pt: 'Associar conta à ordem', en: 'Link current account' },
            text: {
              pt: 'Se tiver mais do que uma, pode escolher a que quer associar',
              en: 'If you have more than one, you can choose which one to link',
            },
          },
          step2: {
            title: { pt: 'Criar a conta Nestra', en: 'Create Nestra account' },
            text: { pt: 'Para isso tem de ler e aceitar os documentos', en: 'You just need to read and accept the documents' },
          },
          step3: {
            title: { pt: 'E já está!', en: "And that's it!" },
            text: { pt: 'Já pode começar a pôr dinheiro à parte nos seus objetivos', en: 'You can start putting money in your goals' },
          },
        },
        button: {
          show: { pt: 'Ver passos', en: 'Show steps' },
          hide: { pt: 'Recolher passos', en: 'Show less' },
        },
      },
    },
    termsAndConditions: {
      headerTitle: { pt: 'Condições gerais, Fin e Fid', en: 'General conditions, Fin and Fid' },
      title: { pt: 'Está quase', en: 'Almost done' },
      subtitle: {
        pt: 'Só falta ler e aceitar as Condições Gerais, a FIN e a FID',
        en: 'Please read and accept the General Conditions, the FIN and the FID',
      },
      overlay: {
        text: { pt: 'Deslize até ao final para ler e \n aceitar o documento', en: 'Scroll down to read and\naccept the document' },
        button: { pt: 'OK, PERCEBI', en: 'OK, GOT IT' },
      },
      confirmation: {
        progressTitle: { pt: 'Leia até ao fim para poder prosseguir', en: 'Read until the end to continue' },
        information: {
          pt: 'Confirmo que li e aceito as \n Condições Gerais, a FIN e a FID',
          en: 'I confirm that I have read and accepted the \n General Conditions, the FIN and the FID',
        },
        continue: { pt: 'Continuar', en: 'Continue' },
      },
      titleSharePdf: { pt: 'Condições gerais', en: 'General conditions' },
      unknownOutcome: {
        description: {
          pt: 'A resposta do banco não chegou. Antes de repetir, veja se a conta já ficou associada.',
          en: 'The bank’s answer didn’t arrive. Before you try again, see whether your account is linked already.',
        },
        button: { pt: 'Ver', en: 'See' },
      },
    },
    accounts: {
      validate: {
        oneAccount: { pt: 'Para continuar, tem de ter os dados atualizados', en: 'To continue, you need to update your data' },
        twoOrMoreAccounts: { pt: 'A que conta <b>quer associar o Nestra?</b>', en: 'Which account do you want to <b>link Nestra to?</b>' },
        userData: {
          pt: 'Tem dados por atualizar. Para continuar, atualize tudo de uma só vez aqui.',
          en: 'To continue, update all your data right here',
        },
        userDataLink: { pt: 'Atualizar os meus dados', en: 'Update my data' },
        otherUsersData: {
          pt: 'Os dados de outros titulares desta conta estão desatualizados. Para criar o Nestra, todos têm de atualizar e validar os seus dados.',
          en: 'Other holders of this account have out-of-date details. To create Nestra, they all need to update and validate them.',
        },
        alreadySubscribed: { pt: 'Esta conta já tem um Nestra associado', en: 'This account is already linked to Nestra' },
        alreadySubscribedButton: { pt: 'Ir para o Nestra', en: 'Go to Nestra' },
        helpMessage: {
          title: { pt: 'Porque tenho de associar outra conta?', en: 'Why do I have to link another account?' },
          text: {
            pt: 'Para manter o seu dinheiro seguro, a conta Nestra, sem custos, tem de estar associada a outra conta à ordem que já tenha',
            en: 'To keep your money safe, the Nestra account, free of charge, must be linked to another current account that you already have',
          },
        },
      },
      updateModal: {
        title: { pt: 'Atualize agora os seus dados pessoais', en: 'Update your personal data now' },
        description: {
          pt: 'Assim que os validarmos, já pode criar o seu Nestra',
          en: "Once we confirm the data, you're ready to open your Nestra",
        },
        mainButton: { pt: 'Atualizar agora', en: 'Update now' },
        secondaryButton: { pt: 'Atualizar depois', en: 'Update later' },
      },
    },
    blockingReasons: {
      title: { pt: 'Ups... não é possível aceder ao Nestra', en: "Oops... you can't access Nestra" },
      underAgeSubTitle: { pt: 'Para criar o Nestra, tem de ser maior de idade', en: 'To create Nestra, you need to be over 18' },
      noAccountsSubTitle: { pt: 'Para aceder, tem de ter uma conta à ordem', en: 'To get access, you need to have a current account' },
      button: { pt: 'Ir para Contas', en: 'Go to Accounts' },
    },
    helpLink: {
      '1': { pt: 'Tem dúvidas?', en: 'Questions?' },
      '2': { pt: 'Nós ajudamos', en: "We're glad to help" },
    },
    helpDrawer: {
      title: { pt: 'Tire aqui as suas dúvidas', en: 'Clarify your questions here' },
      '1': { pt: 'Perguntas frequentes', en: 'FAQs' },
      '2': { pt: 'Contactos do banco', en: 'Contacts' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const onboardingQx = {
  onboarding: {
    stories: {
      screen: {
        '1': {
          pt: '<b>Tem um sonho por realizar?</b>\nComece por criar um objetivo de poupança',
          en: '<b>Got a dream to fulfil?</b>\nStart by creating a savings goal',
        },
        '2': {
          pt: '<b>Crie um fundo de emergência</b>\ne nunca seja apanhado desprevenido',
          en: '<b>Build an emergency fund</b>\nand never be caught off guard',
        },
        '3': { pt: '<b>E veja o seu sonho tornar-se realidade</b>', en: '<b>And watch your dream come true</b>' },
      },
      nextButton: { pt: 'Seguinte', en: 'Next' },
    },
    start: {
      title2: { pt: 'Sprigo', en: 'Sprigo!' },
      list: {
        '1': { pt: 'Ponha e tire dinheiro sempre que quiser', en: "Put and take out your money as often as you'd like" },
        '2': { pt: 'Sem montantes mínimos, custos ou prazos', en: 'No minimum amounts, charges, or terms' },
        '3': { pt: 'Tudo automático, com regras personalizadas por si', en: 'All automatic, customize the rules your own way' },
      },
      link: { pt: 'Como funciona o Sprigo?', en: 'How does Sprigo work?' },
      stepsBanner: {
        title: { pt: 'Quais são os passos para configurar o Sprigo?', en: 'What are the steps to set up Sprigo?' },
        text: {
          pt: 'Para usar o Sprigo, tem de associar uma conta à ordem à sua nova conta Sprigo, <b>sem custos</b>.\n\nÉ simples e rápido, e os passos explicam tudo.',
          en: "To use Sprigo, you need to link a current account to your new Sprigo account, <b>free of charge</b>.\n\nIt's quick and simple, and the steps explain everything.",
        },
        steps: {
          step1: {
            title: { en: 'Associate current account' },
            text: { en: 'If you have more than one, you can choose which one you want to associate' },
          },
          step2: {
            title: { pt: 'Criar a conta Sprigo', en: 'Create a Sprigo account' },
            text: { en: 'To do this, you must read and accept the documents' },
          },
          step3: {
            text: { pt: 'Já pode começar a conquista dos seus objetivos', en: 'You can now start achieving your goals' },
          },
        },
      },
    },
    termsAndConditions: {
      title: { en: 'Almost there' },
      subtitle: {
        en: 'Now all you need to do is read and accept the General Conditions, the Standardized Information Sheet and the Depositor Information Template',
      },
      overlay: {
        text: { pt: 'Deslize até ao fim do documento para o poder ler e aceitar', en: 'Scroll down to read and accept' },
        button: { pt: ' Ok, percebi ', en: ' OK, got it ' },
      },
      confirmation: {
        information: {
          pt: 'Confirmo que li e aceito as Condições Gerais, a FIN e a FID',
          en: 'I confirm that I have read and accept the General Conditions, the Standardized Information Sheet and the Depositor Information Template',
        },
        continue: { pt: 'Aceitar e continuar', en: 'Accept and continue' },
      },
    },
    accounts: {
      validate: {
        twoOrMoreAccounts: { pt: 'A que conta <b>quer associar o Sprigo?</b>', en: 'Which account do you want to <b>link Sprigo to?</b>' },
        otherUsersData: {
          pt: 'Os dados de outros titulares desta conta estão desatualizados. Para criar o Sprigo, todos têm de atualizar e validar os seus dados.',
          en: 'Other holders of this account have out-of-date details. To create Sprigo, they all need to update and validate them.',
        },
        alreadySubscribed: { pt: 'Esta conta já tem um Sprigo associado', en: 'This account is already linked to Sprigo' },
        alreadySubscribedButton: { pt: 'Ir para o Sprigo', en: 'Go to Sprigo' },
        helpMessage: {
          text: {
            pt: 'Para manter o seu dinheiro seguro, a conta Sprigo, sem custos, tem de estar associada a outra conta à ordem que já tenha',
            en: 'To keep your money safe, the Sprigo account, free of charge, must be linked to another current account that you already have',
          },
        },
      },
      updateModal: {
        description: {
          pt: 'Assim que os validarmos, já pode criar o seu Sprigo',
          en: "Once we confirm the data, you're ready to open your Sprigo",
        },
      },
    },
    blockingReasons: {
      title: { pt: 'Ups... não é possível aceder ao Sprigo', en: "Oops... you can't access Sprigo" },
      underAgeSubTitle: { pt: 'Para criar o Sprigo, tem de ser maior de idade', en: 'To create Sprigo, you need to be over 18' },
    },
  },
};
