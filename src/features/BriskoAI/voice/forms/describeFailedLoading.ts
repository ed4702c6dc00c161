/** A list that failed to load must not look empty: the model would create what already exists. */
export const describeFailedLoading = (listName: string): string =>
	`The ${listName} couldn't be loaded just now. That does NOT mean that there are none. They are being looked up again and come with a later answer.`;
