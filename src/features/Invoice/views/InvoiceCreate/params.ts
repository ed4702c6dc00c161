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

/** The initial values that the opening screen passes. */
export interface InitialInvoice {
	selectedClient?: { id: string };
	jobId?: string;
	/** The job's existing invoices. The user has seen what they bill. */
	knownInvoiceIds?: readonly string[];
	visitIds?: string[];
	/** The client's advance payments. */
	deposits?: readonly { id: string }[];
	/** Null for no tax. */
	taxRate?: InvoiceTaxRate | null;
	discount?: DiscountOptions;
	lineItems?: InvoiceLineItem[];
}

/** What a job's work leads to: an invoice, or the form for one whose prices are still missing. */
export type InvoiceOfJob = { invoiceId: string } | { initialInvoice: InitialInvoice };

declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** Without `initialInvoice` the form stores a draft, which survives a restart. */
		InvoiceCreate: { initialInvoice?: InitialInvoice } | undefined;
	}
}
