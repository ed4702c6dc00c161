export interface Review {
	/**
	 * Asks the phone to show the store's review dialog. True if it could be asked; the phone decides whether the
	 * dialog appears.
	 */
	request(): Promise<boolean>;
}
