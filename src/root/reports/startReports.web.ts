/** Browser builds report nothing; errors appear in the console. */
export const startReports = (): void => undefined;
