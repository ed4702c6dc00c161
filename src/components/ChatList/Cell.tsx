/** On phones, the list is notified when a row has moved. */
export const Cell = undefined;
