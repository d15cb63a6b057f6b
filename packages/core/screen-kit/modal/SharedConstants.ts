export const SharedConstants = {
  /** What a modal's card leaves free of the screen's width. */
  modalMargin: 32,
};
