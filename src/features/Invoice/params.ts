import type { PreviousDiscount } from "@/components/DiscountUpsert";
import type { InvoiceViewTabScreenName } from "@/navigation/routes";
import type { Invoice } from "./hooks";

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
		InvoiceDiscountEdit: {
			previousDiscountOptions?: PreviousDiscount;
			invoiceData: Pick<Invoice, "id" | "amounts">;
		};
		InvoiceTaxRateSelector: { invoiceData: Pick<Invoice, "id" | "taxDetails"> };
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
