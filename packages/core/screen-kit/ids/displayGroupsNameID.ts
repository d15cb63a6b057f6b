/** The groups in which components are displayed, each with its fixed name and number. */
export const displayGroupsNameID = {
  dmm: {
    newAssignCategory: { name: 'assignCategory', id: 25 },
    generalView: { name: 'generalView', id: 26 },
    interstitial: { name: 'interstitial', id: 30 },
    dashboard: { name: 'dashboard', id: 31 },
    transactionDisplayGroup: { name: 'TransactionDisplayGroup', id: 32 },
    transactionDisplayGroupBase: { name: 'TransactionDisplayGroupBase', id: 33 },
    transactionOperationContainer: { name: 'transactionOperationContainer', id: 34 },
  },
  chatbot: {
    chatbotDisplayGroup: { name: 'ChatbotDisplayGroup', id: 21 },
  },
  shared: {
    baseContainer: { name: 'BaseContainer', id: 10 },
    baseContainerGrow: { name: 'BaseContainerGrow', id: 11 },
    containerWhite: { name: 'ContainerWhite', id: 13 },
    containerWhiteGrow: { name: 'ContainerWhiteGrow', id: 14 },
    containerWhiteFullCenter: { name: 'ContainerWhiteFullCenter', id: 15 },
    containerGrayGrow: { name: 'containerGrayGrow', id: 17 },
    containerGradientGrow: { name: 'ContainerGradientGrow', id: 20 },
    containerGradientGrowNoSafeArea: { name: 'ContainerGradientGrowNoSafeArea', id: 21 },
    containerGradientGrowNoKeyboardHandling: { name: 'ContainerGradientGrowNoKeyboardHandling', id: 23 },
    containerGrayColorGrow: { name: 'ContainerGrayColorGrow', id: 24 },
    containerWhiteGrowSafeAreaView: { name: 'ContainerWhiteGrowSafeAreaView', id: 600 },
    containerWhiteGrowFullSafeAreaView: { name: 'ContainerWhiteGrowFullSafeAreaView', id: 601 },
    ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider: {
      name: 'ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider',
      id: 602,
    },
    containerTransparentGrow: { name: 'ContainerTransparentGrow', id: 603 },
  },
} as const;
