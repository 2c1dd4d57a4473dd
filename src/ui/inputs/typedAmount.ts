/** An amount as it is typed: whatever may separate its digits becomes a point. */
export const typedAmount = (text: string) => text.replace(/[-.,() _/]/g, '.');
