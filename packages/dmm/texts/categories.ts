/*
 * Holds the wording for categorizing transactions and managing custom categories, as plain data
 * with no logic. The base tree groups texts by screen or dialog and ends in leaves that pair a
 * Portuguese and an English string. A second, much smaller tree repeats the same key paths for
 * just the entries that read differently under the second brand, so a key renamed or moved in the
 * base tree has to move there as well. Values known only at run time stay in the strings as
 * double-brace slots, which the code showing the text has to fill.
 */
import type { Texts } from '@component-factory/base/texts';

/**
 * Slot names are a contract with the callers and must match in both languages: totals use
 * nTransactions in one place, nrOfTransactions in another and count in the header_one and
 * header_other pair. Singular and plural are separate keys, so the caller picks one;
 * nrOfTransaction has its 1 written in and takes no value. The partialSuccess pair counts the
 * transactions left over, not those chosen: with 5 chosen and 1 failed, the singular wording fits.
 * The space before {{linebreak}} keeps the words apart when that slot is filled with nothing.
 * `satisfies` checks the tree against Texts yet keeps its exact keys in the exported type.
 */
export const categories = {
  assignCategory: {
    title: { pt: 'Que categoria é esta?', en: 'Which category is this?' },
    subtitle: {
      pt: '{{selectedTransactions}} de {{totalTransactions}} movimentos',
      en: '{{selectedTransactions}} of {{totalTransactions}} transactions',
    },
    button: { pt: 'Selecionar vários', en: 'Select several' },
  },
  categoriesDrawer: {
    searchByCategory: { pt: 'Pesquisar categoria', en: 'Search category' },
  },
  drawerCategories: {
    titleDrawer: {
      income: { pt: 'Categorias de receitas', en: 'Income categories' },
      outcome: { pt: 'Categorias de despesas', en: 'Expense categories' },
    },
  },
  categoryDetail: {
    title: { pt: 'Detalhe da categoria', en: 'Category detail' },
    totalAverage: {
      daily: { pt: '{{averageAmount}} €/dia em média', en: '{{averageAmount}} €/day on average' },
      month: { pt: '{{averageAmount}} €/mês em média', en: '{{averageAmount}} €/month on average' },
    },
  },
  categorization: {
    title: { pt: 'Categorizar', en: 'Categorize' },
    multicardTitle: { pt: 'Categorizar vários', en: 'Categorize several' },
    empty: {
      pt: 'Está tudo em ordem! Não tem movimentos por categorizar.',
      en: "You're all caught up! You have no transactions to categorize.",
    },
    search: {
      placeholder: { pt: 'Pesquisar categoria', en: 'Search category' },
      emptyState: { pt: 'Não encontrámos nenhuma categoria com esse nome', en: "We couldn't find a category with that name" },
    },
    collapseButton: {
      closed: { pt: 'Ver mais', en: 'See more' },
      opened: { pt: 'Ver menos', en: 'See less' },
    },
    multicategorization: {
      nrOfTransaction: { pt: '<b>1</b> movimento selecionado', en: '<b>1</b> transaction selected' },
      nrOfTransactions: {
        pt: '<b>{{nrOfTransactions}}</b> movimentos {{linebreak}}selecionados',
        en: '<b>{{nrOfTransactions}}</b> transactions {{linebreak}}selected',
      },
    },
    modal: {
      title: { pt: 'Usar sempre a categoria {{categoryName}}?', en: 'Always use the category {{categoryName}}?' },
      description: {
        pt: 'Podemos categorizar assim os próximos movimentos iguais',
        en: 'We can put similar transactions in this category from now on',
      },
      secondaryButton: { pt: 'Sim, também nos próximos', en: 'Yes, for future ones too' },
      button: {
        oneTime: {
          singular: { pt: 'Só neste movimento', en: 'Only for this one' },
          plural: { pt: 'Só nestes movimentos', en: 'Only for these ones' },
        },
      },
      tooltip: {
        title: { pt: 'Movimentos iguais', en: 'Similar transactions' },
        subTitle: {
          pt: 'São os que têm a mesma descrição, como a prestação da casa ou o ginásio',
          en: 'Those with the same description, such as your mortgage or your gym',
        },
      },
    },
    conclusion: {
      header: { pt: 'Categorizar', en: 'Categorize' },
      button: { pt: 'Voltar ao início', en: 'Back to dashboard' },
      title: {
        hurray: { pt: 'Boa!', en: 'Hurray!' },
        allCategorized: { pt: 'Todos os movimentos estão categorizados', en: 'All your transactions are categorized' },
        allCategorizedOnThisCycle: {
          pt: 'Os movimentos deste ciclo estão todos categorizados',
          en: "This cycle's transactions are all categorized",
        },
      },
    },
    toasts: {
      successSingular: { pt: 'Movimento categorizado', en: 'Transaction categorized' },
      successPlural: { pt: 'Movimentos categorizados', en: 'Transactions categorized' },
      errorSingular: { pt: 'Não conseguimos categorizar o movimento', en: "We couldn't categorize the transaction" },
      errorPlural: { pt: 'Não conseguimos categorizar os movimentos', en: "We couldn't categorize the transactions" },
      partialSuccessSingular: { pt: 'Um dos movimentos ficou por categorizar', en: "One of the transactions wasn't categorized" },
      partialSuccessPlural: { pt: 'Alguns movimentos ficaram por categorizar', en: "Some transactions weren't categorized" },
    },
    customCategorization: {
      iconCreate: { pt: 'Criar categoria', en: 'Create category' },
      callout: {
        editItem: { pt: 'Editar categoria', en: 'Edit category' },
        deleteItem: { pt: 'Eliminar categoria', en: 'Delete category' },
      },
      disclaimer: {
        title: { pt: 'Crie as suas categorias', en: 'Create your own categories' },
        description: {
          pt: 'Dê-lhes um nome e um ícone e organize os movimentos à sua maneira',
          en: 'Give them a name and an icon, and organize your transactions your way',
        },
      },
      emptyState: {
        description: { pt: 'Ainda não criou categorias', en: "You haven't created any categories yet" },
      },
      edit: {
        title: { pt: 'As minhas categorias', en: 'My categories' },
        subtitle: { pt: 'Categorias criadas por si', en: "Categories you've created" },
        description: { pt: 'Toque numa categoria para a editar ou eliminar', en: 'Tap a category to edit or delete it' },
        emptyState: {
          title: {
            pt: '<b>Ainda não criou categorias.</b> Crie a primeira e organize os movimentos à sua maneira.',
            en: "<b>You haven't created any categories yet.</b> Create your first one and organize your transactions your way.",
          },
          button: { pt: 'Criar categoria', en: 'Create category' },
        },
      },
      modal: {
        title: { pt: 'Já tem {{maxCategories}} categorias criadas por si', en: "You've already created {{maxCategories}} categories" },
        description: {
          pt: 'É o máximo possível. Para criar outra, elimine uma das que já tem.',
          en: "That's the limit. To create another, delete one you already have.",
        },
        primaryButton: { pt: 'Ver categorias', en: 'See my categories' },
        secondaryButton: { pt: 'Cancelar', en: 'Cancel' },
      },
      modalDelete: {
        title: { pt: 'Quer eliminar a categoria {{name}}?', en: 'Delete the category {{name}}?' },
        description: { pt: 'Os movimentos desta categoria ficam por categorizar', en: 'Its transactions will be left uncategorized' },
        primaryButton: { pt: 'Sim, eliminar', en: 'Yes, delete' },
        secondaryButton: { pt: 'Cancelar', en: 'Cancel' },
      },
      modalErrorDelete: {
        title: { pt: 'Não conseguimos eliminar a categoria', en: "We couldn't delete the category" },
      },
      toast: {
        success: { pt: 'Categoria eliminada', en: 'Category deleted' },
        error: { pt: 'Não conseguimos eliminar a categoria', en: "We couldn't delete the category" },
      },
    },
  },
  customCategories: {
    categoryTypeModal: {
      title: { pt: 'Que tipo de categoria quer criar?', en: 'What type of category do you want to create?' },
      outcome: { pt: 'Despesa', en: 'Expense' },
      income: { pt: 'Receita', en: 'Income' },
      saving: { pt: 'Poupança e investimento', en: 'Savings and investment' },
    },
    newCategoryIcon: {
      title: { pt: 'Escolher ícone', en: 'Choose icon' },
      subtitle: { pt: 'Escolha um <b>ícone</b> para a categoria', en: 'Choose an <b>icon</b> for the category' },
      /** What a screen reader calls them, by their ids; the others have their numbers. */
      icons: {
        dog: { pt: 'Cão', en: 'Dog' },
        baby: { pt: 'Bebé', en: 'Baby' },
        gift: { pt: 'Presente', en: 'Gift' },
        flower: { pt: 'Flor', en: 'Flower' },
        car: { pt: 'Carro', en: 'Car' },
        hammer: { pt: 'Martelo', en: 'Hammer' },
        umbrella: { pt: 'Guarda-chuva', en: 'Umbrella' },
        briefcase: { pt: 'Pasta', en: 'Briefcase' },
        waves: { pt: 'Ondas', en: 'Waves' },
        bicycle: { pt: 'Bicicleta', en: 'Bicycle' },
        barbell: { pt: 'Halteres', en: 'Barbell' },
        tent: { pt: 'Tenda', en: 'Tent' },
        airplane: { pt: 'Avião', en: 'Plane' },
        camera: { pt: 'Máquina fotográfica', en: 'Camera' },
        guitar: { pt: 'Guitarra', en: 'Guitar' },
        balloon: { pt: 'Balão', en: 'Balloon' },
        books: { pt: 'Livros', en: 'Books' },
        wine: { pt: 'Vinho', en: 'Wine' },
        trophy: { pt: 'Taça', en: 'Trophy' },
        handshake: { pt: 'Aperto de mão', en: 'Handshake' },
        chart: { pt: 'Gráfico', en: 'Chart' },
        diamond: { pt: 'Diamante', en: 'Diamond' },
        earnings: { pt: 'Ganhos', en: 'Earnings' },
        savings: { pt: 'Poupanças', en: 'Savings' },
      },
      icon: { pt: 'Ícone {{number}}', en: 'Icon {{number}}' },
      failure: { pt: 'Não conseguimos carregar os ícones', en: "We couldn't load the icons" },
      retry: { pt: 'Tentar novamente', en: 'Try again' },
    },
    newCategoryName: {
      title: { pt: 'Nova categoria', en: 'New category' },
      edit: { pt: 'Alterar ícone', en: 'Change icon' },
      name: { pt: 'Nome da categoria', en: 'Category name' },
      type: { pt: 'Tipo', en: 'Type' },
      error: { pt: 'Dê um nome à categoria', en: 'Give the category a name' },
      errorExist: { pt: 'Já tem uma categoria com este nome', en: 'You already have a category with this name' },
      create: { pt: 'Criar categoria', en: 'Create category' },
      toast: {
        success: { pt: 'Categoria criada', en: 'Category created' },
        error: { pt: 'Não conseguimos criar a categoria', en: "We couldn't create the category" },
      },
    },
    editCategory: {
      title: { pt: 'Editar categoria', en: 'Edit category' },
      edit: { pt: 'Alterar ícone', en: 'Change icon' },
      name: { pt: 'Nome da categoria', en: 'Category name' },
      type: { pt: 'Tipo', en: 'Type' },
      error: { pt: 'Dê um nome à categoria', en: 'Give the category a name' },
      errorExist: { pt: 'Já tem uma categoria com este nome', en: 'You already have a category with this name' },
      saveChanges: { pt: 'Guardar alterações', en: 'Save changes' },
      delete: { pt: 'Eliminar categoria', en: 'Delete category' },
      toast: {
        success: { pt: 'Categoria atualizada', en: 'Category updated' },
        error: { pt: 'Não conseguimos atualizar a categoria', en: "We couldn't update the category" },
      },
    },
  },
  uncategorizedTransactionsSelection: {
    header_one: { pt: '{{count}} movimento selecionado', en: '{{count}} transaction selected' },
    header_other: { pt: '{{count}} movimentos selecionados', en: '{{count}} transactions selected' },
    disclaimer: { pt: 'Selecione pelo menos um movimento', en: 'Select at least one transaction' },
    confirmButton: { pt: 'Confirmar', en: 'Confirm' },
    cardWithUncategorizedTransactionsSingular: {
      pt: 'Tem <b>{{nTransactions}} movimento</b> de ciclos anteriores por categorizar',
      en: 'You have <b>{{nTransactions}} transaction</b> from earlier cycles to categorize',
    },
    cardWithUncategorizedTransactionsPlural: {
      pt: 'Tem <b>{{nTransactions}} movimentos</b> de ciclos anteriores por categorizar',
      en: 'You have <b>{{nTransactions}} transactions</b> from earlier cycles to categorize',
    },
    categorizeButton: { pt: 'Categorizar', en: 'Categorize' },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const categoriesQx = {
  categorization: {
    multicardTitle: { pt: 'Atribuir categoria', en: 'Assign category' },
    conclusion: {
      button: { pt: 'Ir para o Tallora', en: 'Go to Tallora' },
    },
    customCategorization: {
      edit: {
        title: { pt: 'Editar Categorias', en: 'Edit categories' },
      },
      emptyState: {
        description: { pt: 'Ainda não tem categorias personalizadas', en: "You don't have custom categories yet" },
      },
    },
  },
  categoryDetail: {
    title: { pt: 'Categoria' },
    totalAverage: {
      daily: { pt: 'Média de {{averageAmount}} EUR/dia', en: '{{averageAmount}} EUR/day on average' },
      month: { pt: 'Média de {{averageAmount}} EUR/mês', en: '{{averageAmount}} EUR/month on average' },
    },
  },
};
