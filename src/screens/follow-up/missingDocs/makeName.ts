/** What the rows show of a photo's name: its beginning and its ending. */
export const makeName = (text: string) => text.slice(0, 10) + text.slice(-4);
