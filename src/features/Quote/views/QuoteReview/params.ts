export {};

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteReview: {
			quoteId: string;
			clientId: string;
			propertyId?: string;
			/** The URL of the client's view. */
			previewUrl?: string | null;
		};
	}
}
