import { useRef, useState } from 'react';
import { useForm } from '../../../core/forms/useForm';
import type { DocumentSlot } from '../../../core/uploads/records';
import type { Uploads } from '../../../core/uploads/useUploads';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';

/** How a pencil of the recap found the request. */
type Before<Step, Form> = { recap: Step; form: Form; slots: DocumentSlot[] };

const keysOf = (slots: DocumentSlot[]) =>
  slots.flatMap(({ files }) => files.map(({ key }) => key)).join();

/**
 * Walks through the steps of a request, and keeps what the member has typed on the way. From a recap
 * he can go back to one step to change it: `edit` remembers fields and files until he returns. It is
 * for requests that name their documents, since what was removed can come back only there.
 */
export function useJourney<Step extends string, Form extends object>(
  /** In their order. A page beside them is reached with `goTo`. */
  steps: readonly Step[],
  empty: Form,
  { slots, restore }: Pick<Uploads, 'slots' | 'restore'>,
) {
  const [step, showStep] = useState<Step>(steps[0]!);
  /** The same step, known before it is drawn. */
  const reached = useRef(step);
  const [before, setBefore] = useState<Before<Step, Form> | null>(null);
  const { form, reset, ...fields } = useForm(empty);
  const titleRef = useTitleFocus(step);
  const beside = (way: 1 | -1) => steps[steps.indexOf(step) + way] ?? step;

  function goTo(next: Step) {
    reached.current = next;
    showStep(next);
  }

  /** Back to the recap. */
  function endEdit({ recap }: Before<Step, Form>) {
    setBefore(null);
    goTo(recap);
  }

  /** Puts fields and files back; the step stays open. */
  function undo() {
    if (!before) return;
    reset(before.form);
    restore(before.slots);
  }

  return {
    form,
    /** `inputError`, `onChange` and `passes`. */
    ...fields,

    step,
    /**
     * Each action asks it for the step that it belongs to, and does nothing from another: a second
     * press may come when the first has led on.
     */
    isAt: (owner: Step) => reached.current === owner,
    goTo,
    back: () => goTo(beside(-1)),
    /** On to the next step; out of an edit to the recap, with what has changed. */
    next: () => (before ? endEdit(before) : goTo(beside(1))),
    /** For the title of whichever step shows: keyboard and screen reader go on there. */
    titleRef,

    /** Opens a step from the recap. */
    edit(opened: Step) {
      setBefore({ recap: step, form, slots });
      // What was checked then says nothing of the change.
      reset(form);
      goTo(opened);
    },
    isUpdating: before !== null,
    /** Something differs from what the recap showed. */
    hasChanged:
      before !== null &&
      (keysOf(slots) !== keysOf(before.slots) ||
        (Object.keys(form) as (keyof Form)[]).some((name) => form[name] !== before.form[name])),
    undo,
    /** Back to the recap, without what has changed. */
    leaveEdit() {
      if (!before) return;
      undo();
      endEdit(before);
    },
  };
}
