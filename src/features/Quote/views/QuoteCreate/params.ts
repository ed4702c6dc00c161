import type { Begun } from "@/modules/MadeFrom";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteCreate:
			| {
					clientId?: string;
					propertyId?: string;
					requestId?: string;
					templateId?: string;
					/** How the request stood before. */
					begun?: Begun;
			  }
			| undefined;
	}
}
