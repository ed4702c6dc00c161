import type { DiscountOptions } from "@/components/DiscountUpsert";
import type { InvoiceLineItem } from "@/features/LineItem";

/** A tax rate as a new invoice shows and sends it. */
export interface InvoiceTaxRate {
	id: string;
	name: string;
	label: string;
	/** In per cent. */
	tax: number;
}

/** What the opener of a new invoice knows of it already. */
export interface InitialInvoice {
	selectedClient?: { id: string };
	jobId?: string;
	/** Of the job's invoices that there were: the person has seen what they bill. */
	knownInvoiceIds?: readonly string[];
	visitIds?: string[];
	/** Payments that the client has made ahead. */
	deposits?: readonly { id: string }[];
	/** Null for none. */
	taxRate?: InvoiceTaxRate | null;
	discount?: DiscountOptions;
	lineItems?: InvoiceLineItem[];
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** Without an invoice to begin with, what is typed outlives the app. */
		InvoiceCreate: { initialInvoice?: InitialInvoice } | undefined;
	}
}
