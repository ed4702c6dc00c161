/** A browser tells the developer alone. */
export const startReports = (): void => undefined;
