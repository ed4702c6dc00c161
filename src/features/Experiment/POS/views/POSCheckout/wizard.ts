import { use } from "react";
import { createFormWizardContext } from "@/components/FormWizard";
import type { TaxRate } from "@/components/TaxRateSelector";

/** One line of the sale, as the service expects it. */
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
	/** A text, as the money field holds it. */
	defaultUnitCost: string;
	/** The catalogue's price: an unedited price follows it. */
	listPrice?: string;
	selected: boolean;
}

export interface AmountFormValues {
	productsAndServices: ServiceRow[];
	/** Charged in addition to the ticked services. */
	typedAmount?: number;
}

export type ChosenTaxRate = Pick<TaxRate, "id" | "name" | "tax">;

interface CheckoutFormData {
	lineItems: SaleLine[];
	/** The first step's values. */
	amountForm: AmountFormValues;
	/** Null if the seller has removed the tax. Undefined: the account's default rate applies. */
	taxRate: ChosenTaxRate | null;
	placeholderClientId: string;
	placeholderInvoiceId: string;
	/** The sale that this invoice was created for. */
	invoicedSaleKey: string;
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
