import type { Texts } from '@component-factory/base/texts';

export const tags = {
  tags: {
    tags: { pt: 'Tags', en: 'Tags' },
    add: { pt: 'Adicionar tag', en: 'Add tag' },
    addTags: { pt: 'Adicionar tags', en: 'Add tags' },
    addTagsTitle: { pt: 'Que tags quer adicionar?', en: 'Which tags do you want to add?' },
    removeTags: { pt: 'Remover tags', en: 'Remove tags' },
    removeTagsTitle: { pt: 'Que tags quer remover?', en: 'Which tags do you want to remove?' },
    edit: { pt: 'Editar', en: 'Edit' },
    editTags: { pt: 'Editar tags', en: 'Edit tags' },
    delete: { pt: 'Eliminar', en: 'Delete' },
    failure: { pt: 'Não conseguimos carregar as tags', en: "We couldn't load the tags" },
    create: { pt: 'Criar tag', en: 'Create tag' },
    confirm: { pt: 'Confirmar', en: 'Confirm' },
    createNewTagTitle: { pt: 'Nova tag', en: 'New tag' },
    createNewTagLabel: { pt: 'Nome da tag', en: 'Tag name' },
    createTagWarning: { pt: 'Já tem uma tag com este nome', en: 'You already have a tag with this name' },
    seeAllTags: { pt: 'Ver todas', en: 'See all' },
    seeLessTags: { pt: 'Ver menos', en: 'See less' },
    coachMarkTitle: { pt: 'Organize com tags', en: 'Organize with tags' },
    coachMarkDescription: {
      pt: 'Junte movimentos de categorias diferentes, como os de uma viagem, e encontre-os num instante',
      en: 'Group transactions from different categories, such as those of a trip, and find them in no time',
    },
    editTagsEmptyStateText1: { pt: 'Ainda não tem tags', en: 'You have no tags yet' },
    editTagsEmptyStateText2: {
      pt: 'Crie a primeira e encontre os seus movimentos num instante',
      en: 'Create your first one and find your transactions in no time',
    },
    editTagsEmptyStateButton: { pt: 'Criar tag', en: 'Create tag' },
    maxTagsWarning: { pt: 'Este movimento já tem o máximo de tags', en: 'This transaction already has the maximum number of tags' },
    maxTagsWarningMultipleSelectionSingle: {
      pt: 'Um dos movimentos já tem o máximo de tags',
      en: 'One of the transactions already has the maximum number of tags',
    },
    maxTagsWarningMultipleSelectionPlural: {
      pt: '{{nTransactions}} dos movimentos já têm o máximo de tags',
      en: '{{nTransactions}} of the transactions already have the maximum number of tags',
    },
    modals: {
      deleteTagModal: {
        title: { pt: 'Quer eliminar a tag {{tagName}}?', en: 'Delete the tag {{tagName}}?' },
        description: {
          pt: 'Vai ser retirada de todos os movimentos que a têm',
          en: 'It will be removed from all the transactions that have it',
        },
        primaryButton: { pt: 'Sim, eliminar', en: 'Yes, delete' },
        secondaryButton: { pt: 'Cancelar', en: 'Cancel' },
      },
      maxTags: {
        title: { pt: 'Já tem {{maxTags}} tags', en: 'You already have {{maxTags}} tags' },
        description: {
          pt: 'É o máximo possível. Para criar outra, elimine uma das que já tem.',
          en: "That's the limit. To create another, delete one you already have.",
        },
        primaryButton: { pt: 'Ver as minhas tags', en: 'See my tags' },
        secondaryButton: { pt: 'Cancelar', en: 'Cancel' },
      },
    },
    toasts: {
      retryButton: { pt: 'Tentar novamente', en: 'Try again' },
      addedTagSuccessToast: { pt: 'Tag adicionada', en: 'Tag added' },
      addedTagErrorToast: { pt: 'Não conseguimos adicionar a tag', en: "We couldn't add the tag" },
      addedTagsSuccessToast: { pt: 'Tags adicionadas', en: 'Tags added' },
      addedTagsErrorToast: { pt: 'Não conseguimos adicionar as tags', en: "We couldn't add the tags" },
      addedTagsPartialSuccessToastSingular: {
        pt: 'Não conseguimos adicionar tags a um dos movimentos',
        en: "We couldn't add tags to one of the transactions",
      },
      addedTagsPartialSuccessToastPlural: {
        pt: 'Não conseguimos adicionar tags a alguns movimentos',
        en: "We couldn't add tags to some transactions",
      },
      removedTagSuccessToast: { pt: 'Tag removida', en: 'Tag removed' },
      removedTagErrorToast: { pt: 'Não conseguimos remover a tag', en: "We couldn't remove the tag" },
      removedTagsSuccessToast: { pt: 'Tags removidas', en: 'Tags removed' },
      removedTagsErrorToast: { pt: 'Não conseguimos remover as tags', en: "We couldn't remove the tags" },
      removedTagsPartialSuccessToastSingular: {
        pt: 'Não conseguimos remover tags de um dos movimentos',
        en: "We couldn't remove tags from one of the transactions",
      },
      removedTagsPartialSuccessToastPlural: {
        pt: 'Não conseguimos remover tags de alguns movimentos',
        en: "We couldn't remove tags from some transactions",
      },
      createdTagSuccessToast: { pt: 'Tag criada', en: 'Tag created' },
      createdTagError: { pt: 'Não conseguimos criar a tag', en: "We couldn't create the tag" },
      renamedTagSuccessToast: { pt: 'Nome da tag alterado', en: 'Tag renamed' },
      renamedTagErrorToast: { pt: 'Não conseguimos alterar o nome da tag', en: "We couldn't rename the tag" },
      deletedTagSuccessToast: { pt: 'Tag eliminada', en: 'Tag deleted' },
      deletedTagErrorToast: { pt: 'Não conseguimos eliminar a tag', en: "We couldn't delete the tag" },
    },
  },
} satisfies Texts;
