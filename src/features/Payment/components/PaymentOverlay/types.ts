import type {
	BankAccountPaymentMethod,
	CreditCardPaymentMethod,
	SelectablePaymentMethods,
} from "../../utils";

export type StoredMethod = CreditCardPaymentMethod | BankAccountPaymentMethod;

/** How the client pays. */
export interface Selection {
	/** Undefined until the user has chosen. */
	selectedPaymentType?: SelectablePaymentMethods;
	/** The card or account. Only set for the type "card". */
	selectedPaymentMethod?: StoredMethod;
	/** The user pressed the button without having chosen. */
	noSelectedPaymentTypeError?: boolean;
}
