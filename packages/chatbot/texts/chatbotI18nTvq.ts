import { screenTextsTvq } from '@vantor/core/texts';
import { withScreenTexts } from './withScreenTexts.ts';

export const chatbotI18nTvq = withScreenTexts(
  {
    homePage: {
      logo: 'Assistente pessoal',
      tooltip: 'Escolha uma das opções acima',
      inputPlaceholder: 'Escreva a sua mensagem',
      voiceInputPlaceholder: 'Estou a ouvir...',
      input: {
        send: 'Enviar',
        dictate: 'Ditar',
        write: 'Escrever',
        discard: 'Apagar',
      },
      toNewestMessage: 'Ir para a última mensagem',
      messageNotSentTitle: 'Ups... mensagem não enviada',
      messageNotSentSubtitle: 'Houve um problema de ligação à internet',
      tryAgain: 'Tentar novamente',
      cancel: 'Cancelar',
      header: {
        waitingForConnection: 'A aguardar rede',
      },
      chatMessages: {
        from: 'DE',
        transfer: {
          noOneOfThese: 'Nenhum destes',
          transferTo: 'Transferir para {{accountName}} ({{accountNumber}})',
          withoutNumber: 'sem número',
        },
        account: '{{accountName}} {{accountNumber}}',
        accounts: 'Contas',
        creditCard: 'Cartão {{cardName}} {{cardNumber}}',
        creditCards: 'Cartões',
        seeOtherAccounts: 'Ver outra conta',
        reportTransaction: 'Reportar movimento',
        stepByStep: {
          seeSteps: 'Ver Passos',
        },
        transactions: {
          noMovimentsFound: 'Não foram encontrados movimentos',
          seeMore: 'Ver mais',
        },
        directDebits: {
          nextDebitInfo: 'A <b>{{date}}</b> serão cobrados <b>{{amount}}</b>\u00A0{{currency}}',
          lastDebitInfo: 'Último movimento a <b>{{date}} - {{amount}}</b>\u00A0{{currency}}',
          seeMore: 'Ver mais',
          disableRedirect: 'Desativar {{name}}',
          enableRedirect: 'Ativar {{name}}',
          noDebitDate: 'Ainda sem cobranças feitas ou planeadas.',
        },
        cancelCardInformation: {
          productName: 'Nome do produto',
          cardOwner: 'Nome no cartão',
          accountName: 'Conta associada',
          deliveryAddress: 'Cartão',
          cardPinInformation: 'PIN do cartão',
          send: 'Envio',
        },
      },
      menu: {
        config: {
          modalTitle: 'Definições',
          title: 'Como quer falar comigo?',
          titleDesc: 'Pode ouvir as minhas respostas e fazer as suas perguntas por mensagem de voz, de forma automática.',
          playAudio: 'Quero ouvir as respostas da assistente',
          autoSendAudioMessage: 'Quero enviar as perguntas por voz automaticamente',
          autoSendAudioMessageDesc:
            'Se ativar esta opção, as suas mensagens de voz serão transcritas e enviadas de imediato, sem precisar de confirmar.',
        },
        history: {
          filter: 'A exibir: ',
          changeFilter: 'Alterar',
          emptyList: 'Não foram encontrados resultados',
          pageTitle1: 'Histórico',
          pageTitle2: 'Período',
          placeholder: 'Pesquisar',
          last30Days: 'Últimos 30 dias',
          filterScreen: {
            when: 'Quando?',
            period: 'Definir período',
            last30Days: 'Últimos 30 dias',
            showResults: 'Mostrar resultados',
            datePickerSubtitle: 'Indique a data de início e fim',
            datePickerLabel: 'Período',
            datePickerConfirm: 'Confirmar',
          },
        },
        buttons: {
          config: 'Definições',
          historic: 'Histórico',
          howToUsePersonalAssistant: 'Como usar a assistente pessoal?',
          termsAndServices: 'Termos do serviço',
          talkToAnAssistant: 'Falar com um assistente',
        },
      },
    },
    onboarding: {
      slide2: {
        message1: 'Olá, {{name}}! <br>Eu sou a sua nova <b>assistente pessoal</b>',
        message2: 'Disponível <b>24 horas por dia e sem custos</b> 🤩',
        message3: 'Posso esclarecer <b>todas as suas dúvidas</b>',
        bullet1: {
          text1: 'E também <b>realizo operações:</b>',
          text2: '<b>Transferências e pagamentos</b>',
          text3: 'Consultar <b>saldos e movimentos</b>',
          text4: '<b>Levantar dinheiro</b>',
          text5: 'Gerir <b>cartões e débitos diretos</b>',
          text6: 'E muito mais',
        },
        button1: 'Boa! E que mais?',
        message5: 'Boa! E que mais?',
        message6: 'Uma <b>última coisa...</b>',
        bullet2: {
          privacyAndHistory: 'Todas as suas conversas <b>são privadas</b> e pode <b>consultá-las a qualquer momento</b>',
          processingMessages: 'As mensagens são processadas para <b>responder ao seu pedido</b> e melhorar o serviço',
          voiceTranscribing:
            'Poderemos usar entidades externas para processar dados recolhidos com câmara ou microfone, <b>se ativar estas opções</b>',
          assistanceConfirmation: 'A assistente <b>confirma sempre consigo</b> as operações antes de as realizar',
        },
        message7: 'Para começarmos a falar, basta aceitar as Condições no próximo ecrã.',
        button2: 'Começar',
      },
      conditionSlide1: {
        title: 'Uma <bold>última coisa...</bold>',
        titleNewTerms: '<bold>As condições\nmudaram</bold> desde a sua última visita...',
        notices: {
          privacyAndHistory: 'Todas as suas conversas <bold>são privadas</bold> e pode <bold>consultá-las a qualquer momento</bold>',
          processingMessages: 'As mensagens são processadas para <bold>responder ao seu pedido</bold> e melhorar o serviço',
          voiceTranscribing:
            'Poderemos usar entidades externas para processar dados recolhidos com câmara ou microfone, <bold>se ativar estas opções</bold>',
          assistanceConfirmation: 'A assistente <bold>confirma sempre consigo</bold> as operações antes de as realizar',
        },
        forFreeAsAlways: 'Tudo isto gratuito, como sempre!',
        acceptanceCriteria: 'Para utilizar a assistente é necessário\n aceitar as Condições Gerais.',
        acceptanceCriteriaNewTerms: 'Para continuar a utilizar a assistente é\n necessário aceitar as novas Condições\n Gerais.',
        buttonText: 'Continuar',
      },
      conditionSlide2: {
        headerTitle: 'Condições Gerais',
        pdf: 'PDF',
        readAndAccept: 'Só falta ler e aceitar as condições',
        readAndAcceptNewTerms: 'Só falta aceitar as novas condições',
        acceptanceCriteria: 'Ao continuar confirma que está de\n acordo com as Condições Gerais',
        buttonText: 'Aceitar e começar',
        outdated: {
          title: 'Não foi possível registar a aceitação',
          description: 'Carregámos de novo as condições em vigor. Leia-as e volte a aceitar.',
          button: 'Ler condições',
        },
      },
    },
    viewBalance: {
      Account: {
        availableBalance: 'Disponível',
        availableBalanceDetail: 'Saldo atual do cartão, considerando movimentos pendentes e movimentos processados.',
        accountingBalance: 'Contabilístico',
        accountingBalanceDetail: 'Saldo que reflete todos os movimentos a débito e a crédito já processados na conta',
        authorizedBalance: 'Autorizado',
        authorizedBalanceDetail:
          'Saldo contabilístico, considerando outros montantes a débito e a crédito (limite a descoberto, cheques em cobrança, contas investimento, entre outros)',
      },
      CreditCard: {
        usedLimit: 'Utilizado',
        usedLimitDetail:
          'Saldo do limite de crédito que já utilizou, não considerando movimentos que ainda se encontrem pendentes de processamento.',
        availableBalance: 'Disponível',
        availableBalanceDetail: 'Saldo do cartão de crédito, considerando movimentos pendentes e movimentos processados.',
        creditLimit: 'Limite de crédito',
        creditLimitDetail:
          'Plafond atribuído ao cartão que permite fazer compras a crédito ou realizar operações de levantamento em numerário.',
        extracted: 'Extrato',
        extractedDetail: 'Saldo do cartão a data da emissão do último extrato.',
      },
      OtherCards: {
        authorizedBalance: 'Disponível',
        authorizedBalanceDetail: 'Saldo atual do cartão, considerando movimentos pendentes e movimentos processados.',
      },
      PrepaidCard: {
        availableBalance: 'Disponível',
        availableBalanceDetail: 'Saldo atual do cartão, considerando movimentos pendentes e movimentos processados.',
      },
      Saving: {
        capitalWithLiquidFees: 'Capital + Juro líquido',
        liquidFees: 'Juros ilíquidos',
      },
      Loan: {
        installment: 'Prestação',
        capitalInDebt: 'Capital em dívida',
      },
      MealCard: {
        availableBalance: 'Disponível',
        availableBalanceDetail: 'Saldo atual do cartão, considerando movimentos pendentes e movimentos processados.',
      },
      otherAmount: 'Outro valor',
      viewTransactions: 'Ver movimentos',
      viewTransaction: 'Ver movimentos - {{name}} {{number}}',
      viewDetails: 'Ver detalhes - {{name}} {{number}}',
    },
    walkthrough: {
      steps: {
        step0: {
          title: 'Fique a conhecer-me melhor',
          description: 'Vamos começar por saber como pode falar comigo',
        },
        step1: {
          title: 'Escrever',
          description: 'Escreva a sua pergunta neste campo e toque no botão para enviar',
          inputValue: 'Como posso fazer um pagamento?',
        },
        step2: {
          title: 'Falar',
          description: 'Se quiser enviar-me um pedido por voz, é só carregar no botão microfone',
        },
        step3: {
          title: 'Transcrição de voz',
          description: 'A transcrição do que disse aparece aqui e pode decidir se quer apagar ou enviar a mensagem',
          voiceResultText: 'Como posso fazer um pagamento?',
        },
        step4: {
          title: 'Conversas',
          description: 'As conversas que teve comigo ficam todas nesta área',
        },
        step5: {
          title: 'Respostas rápidas',
          description: 'Pode interagir comigo de forma rápida tocando nos botões de resposta',
          message: 'Estou aqui para ajudar! 💪 <br>Posso <b>ajudar a fazer o pagamento</b>, ou <b> explicar-lhe como avançar</b> sozinho.',
          chip1: 'Ajuda-me',
          chip2: 'Explica-me como',
        },
        step6: {
          title: 'Menu',
          description: 'Aqui pode personalizar-me como quiser, ver o histórico e outras opções',
        },
      },
      defaultMessages: {
        first: 'Olá {{userName}} 🙂',
      },
      buttons: {
        startButton: 'Começar',
        nextButton: 'Seguinte',
      },
    },
    broadcast: {
      newMessage: 'Tem 1 mensagem nova',
      newMessages: 'Tem {{totalBroadcastMessages}} mensagens novas',
      viewMessages: 'Ver mensagem',
      exitModal: {
        title: 'Quer sair da operação?',
        description: 'Para ver as mensagens agora, vai perder os dados da operação em curso.',
        exit: 'Sim, sair',
        back: 'Voltar',
      },
    },
    exitModal: {
      title: 'Quer sair da assistente?',
      description: 'Se sair, vai cancelar a operação em curso.',
      exit: 'Sair e cancelar',
      back: 'Voltar',
    },
    cancelModal: {
      title: 'Quer sair da operação?',
      description: 'Se sair, vai perder os dados da operação em curso.',
      exit: 'Sim, sair',
      back: 'Voltar',
    },
    contextBar: {
      title: 'Sair da pergunta',
    },
    c2c: {
      title: 'Quer falar connosco agora?',
      description: 'Se quiser falar agora, sairá da operação em curso.',
      continue: 'Liguem-me agora',
      cancel: 'Não, obrigado',
    },
    cardCarousel: {
      lastCard: 'Nenhum destes, ajudem-me',
      cardMessage: '<b>Não encontra</b> o seu cartão?',
      cardMessageSubtitle: 'Nós ajudamos',
    },
    security: {
      notMyNumber: 'Não é o meu número',
      unanswered: 'Não recebi a resposta do banco ao que confirmou. Antes de repetir, veja no histórico se já está feito.',
      refused: 'O banco não aceitou o que confirmou. Está tudo como antes.',
      sessionEnded: 'A sua sessão expirou antes de o banco receber o que confirmou. Está tudo como antes.',
      about: 'Sobre o que confirmou às {{time}}:',
      startAgain: 'Como já estamos noutro assunto, não lhe peço aqui outra confirmação. Para tentar de novo, recomece o pedido.',
    },
  },
  screenTextsTvq,
);
