/*
 * Holds the state of the prospecting form and takes it from the field rules through the request to
 * the sent state. The screen's data is a product label, which picks the product that the form
 * starts with.
 */
import { useState } from 'react';
import { useForm } from '../../../core/forms/useForm';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { prospectingProducts } from '../../../shared/prospectingProducts';
import { emptyForm, fieldRules, isConsenting, requestOf } from './prospectingRules';

export type ProspectingProps = ScreenProps<'ProspectingScreen'>;

/**
 * Labels are compared exactly. An absent or unknown one gives null, and requestOf then builds no
 * request until a product is chosen.
 */
const codeOf = (label?: string) =>
  prospectingProducts.find((product) => product.label === label)?.code ?? null;

/** A visitor's request to be called back about a product. */
export function useProspectingForm({ componentId, data }: ProspectingProps) {
  const { form, inputError, onChange, passes } = useForm({ ...emptyForm, product: codeOf(data) });
  const { send, isLoading, errorApiResponse, hideError } = useRequests();
  const [isSent, setSent] = useState(false);
  const leave = () => pop(componentId);
  useBackButton(leave);

  return {
    form,
    inputError,
    onChange,
    isLoading,
    errorApiResponse,
    hideError,
    isSent,
    leave,

    /** Without the consents nothing happens: the button is grey for it. */
    prospectingRequest() {
      if (!passes(fieldRules)) return;
      const request = requestOf(form);
      // requestOf has already turned a null product, name or phone into null, so past this line
      // the request is complete.
      if (!request || !isConsenting(form)) return;
      send(
        'request',
        () => fetchData.prospectingRequest(request),
        () => setSent(true),
      );
    },
  };
}
