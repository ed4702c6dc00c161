import type { CreatedTaxRate } from "@/components/TaxRateSelector";

interface TaxRateChoice {
	/** What becomes of the chosen rate. The list waits for it, and stays when it fails. */
	handleSubmit: (taxRate: CreatedTaxRate) => unknown;
	/** Left out, it goes back one screen. */
	navigateBackToWorkObject?: () => void;
	currentTaxRateId?: string;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteTaxRateEdit: TaxRateChoice;
		InvoiceCreateTaxUpsert: TaxRateChoice;
		TaxRateCreate: {
			/** Gets the new rate; the form waits for it, and stays when it fails. */
			onSubmitSuccess: (taxRate: CreatedTaxRate) => unknown;
		};
	}
}
