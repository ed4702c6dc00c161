import type { InvoiceViewTabScreenName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		InvoiceView: {
			invoiceId: string;
			/** The tab to open on. */
			screen?: InvoiceViewTabScreenName;
			/** Set after a new invoice was saved without sending it. */
			shouldDisplaySaveOverlay?: boolean;
			/** Each new value fetches the invoice anew. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		InvoiceReview: {
			/** The plain ids. */
			id: number;
			clientId: number;
			propertyIds?: readonly string[];
			/** Where it can be seen, as the screen before knew it. */
			preloadedPreviewUrl?: string;
		};
	}
}
