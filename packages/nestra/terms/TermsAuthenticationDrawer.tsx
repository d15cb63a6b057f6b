import type { Ref } from 'react';
import { ModalDocuments, type ModalDocumentsHandle } from './ModalDocuments.tsx';
import { TermsAuthenticationStep, type TermsAuthenticationStepProps } from './TermsAuthenticationStep.tsx';

interface TermsAuthenticationDrawerProps extends TermsAuthenticationStepProps {
  ref?: Ref<ModalDocumentsHandle>;
}

/** Has the customer confirm over the terms that they have read. */
export const TermsAuthenticationDrawer = ({ ref, onValidate, onClose }: TermsAuthenticationDrawerProps) => (
  <ModalDocuments ref={ref} onClose={onClose}>
    <TermsAuthenticationStep onValidate={onValidate} onClose={onClose} />
  </ModalDocuments>
);
