import type {
	BankAccountPaymentMethod,
	CreditCardPaymentMethod,
	SelectablePaymentMethods,
} from "../../utils";

export type StoredMethod = CreditCardPaymentMethod | BankAccountPaymentMethod;

/** How the client pays. */
export interface Selection {
	/** None until somebody chooses. */
	selectedPaymentType?: SelectablePaymentMethods;
	/** A card or an account, with the type "card" only. */
	selectedPaymentMethod?: StoredMethod;
	/** Somebody wanted to collect without a choice. */
	noSelectedPaymentTypeError?: boolean;
}
