/** What is read out of a control in or as a field: "Nature du soin : Analyses". */
export const spokenName = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' : ');
