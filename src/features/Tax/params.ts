import type { SelectableTaxRate } from "@/components/TaxRateSelector";

interface TaxRateChoice {
	/** Handles the selected rate. The list awaits it, and stays open if it fails. */
	handleSubmit: (taxRate: SelectableTaxRate) => unknown;
	currentTaxRateId?: string;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteTaxRateEdit: TaxRateChoice;
		InvoiceCreateTaxUpsert: TaxRateChoice;
		TaxRateCreate: {
			/** Called with the new rate. The form awaits it, and stays open if it fails. */
			onSubmitSuccess: (taxRate: SelectableTaxRate) => unknown;
		};
	}
}
