/** iPhones ask by themselves when the search for a reader begins. */
export const turnOnBluetooth = async (): Promise<void> => undefined;
