import { useCallback, useRef, useState } from 'react';

/** What shows under each field; null for one that is right. */
export type InputError<Form> = { [Field in keyof Form]?: string | null };

/** What has to hold before a step can go on: a message for a field that is wrong, else null. */
export type Rules<Form> = {
  [Field in keyof Form]?: (value: Form[Field], form: Form) => string | null;
};

/**
 * The fields of a form and their faults. Typing changes no message: it stays until its field is
 * checked again.
 */
export function useForm<Form extends object>(initial: Form) {
  const [form, setForm] = useState(initial);
  const [inputError, setInputError] = useState<InputError<Form>>({});
  // What has just been typed can be checked before it is drawn.
  const latest = useRef(initial);

  const onChange = useCallback(
    <Field extends keyof Form>(field: Field, value: Form[Field]): void => {
      latest.current = { ...latest.current, [field]: value };
      setForm(latest.current);
    },
    [],
  );

  /** Checks every field that has a rule, and says whether all of them are right. */
  const passes = useCallback((rules: Rules<Form>): boolean => {
    const faults: InputError<Form> = {};
    for (const field in rules) {
      faults[field] = rules[field]?.(latest.current[field], latest.current) ?? null;
    }
    setInputError((before) => ({ ...before, ...faults }));
    return Object.values(faults).every((fault) => fault === null);
  }, []);

  /** Puts other values into all fields, without faults. */
  const reset = useCallback((values: Form): void => {
    latest.current = values;
    setForm(values);
    setInputError({});
  }, []);

  return { form, inputError, onChange, passes, reset };
}
