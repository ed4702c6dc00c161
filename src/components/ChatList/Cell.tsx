/** Phones tell the list themselves when a row has moved. */
export const Cell = undefined;
