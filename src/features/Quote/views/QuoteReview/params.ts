export {};

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteReview: {
			quoteId: string;
			clientId: string;
			propertyId?: string;
			/** Where the client will see it. */
			previewUrl?: string | null;
		};
	}
}
