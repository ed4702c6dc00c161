import { needsParams } from "@/components/NeedsParams";
import { InvoiceQuickCreateInvoiceFromJobLoader } from "./InvoiceQuickCreateInvoiceFromJobLoader";

export const InvoiceQuickCreateInvoiceFromJob = needsParams(
	["clientId"],
	InvoiceQuickCreateInvoiceFromJobLoader,
);
