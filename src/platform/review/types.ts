export interface Review {
	/** Lets the store ask for a review. True when it could; the phone decides whether anybody sees it. */
	request(): Promise<boolean>;
}
