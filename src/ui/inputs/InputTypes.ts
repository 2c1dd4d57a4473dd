/** The kinds of form fields. */
export const InputTypes = {
  defaultInput: 'default_input',
  datePicker: 'date_picker',
  password: 'password',
  dropdown: 'dropdown',
  textArea: 'textArea',
} as const;
