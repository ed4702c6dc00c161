export {};

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteCreate:
			| { clientId?: string; propertyId?: string; requestId?: string; templateId?: string }
			| undefined;
	}
}
