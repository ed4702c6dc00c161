import { use } from "react";
import { createFormWizardContext } from "@/components/FormWizard";
import type { TaxRate } from "@/components/TaxRateSelector";

/** One line of the sale, as the service takes it. */
export interface SaleLine {
	name: string;
	quantity: number;
	unitPrice: number;
	cost: number;
	taxable: boolean;
}

/** A service that can be sold: the catalogue's, or one that was typed here. */
export interface ServiceRow {
	id: string;
	name: string;
	customItem: boolean;
	/** As the field for money holds it. */
	defaultUnitCost: string;
	/** What the catalogue asks for it: a price that is still the same follows the catalogue. */
	listPrice?: string;
	selected: boolean;
}

export interface AmountFormValues {
	productsAndServices: ServiceRow[];
	/** Typed as a whole; without one the ticked services count. */
	typedAmount?: number;
}

export type ChosenTaxRate = Pick<TaxRate, "id" | "name" | "tax">;

interface CheckoutFormData {
	lineItems: SaleLine[];
	/** The first step, as it was left. */
	amountForm: AmountFormValues;
	/** Null: the seller has taken the tax away. Left out, the account's own rate counts. */
	taxRate: ChosenTaxRate | null;
	placeholderClientId: string;
	placeholderInvoiceId: string;
	/** What that invoice was made for. */
	invoicedSale: string;
}

interface CheckoutError {
	title: string;
	message: string;
}

const { FormWizardContext, FormWizardProvider } = createFormWizardContext<
	CheckoutFormData,
	CheckoutError
>();

export const POSCheckoutWizard = FormWizardProvider;
export const usePOSCheckoutWizard = () => use(FormWizardContext);
