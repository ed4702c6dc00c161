import type { ViewStyle } from "react-native";

/** The account at the card processor that gets the details. */
export interface CardProcessor {
	publishableKey: string;
	/** Given if the details belong to a business's own account there. */
	stripeAccountId?: string;
}

/** What the field reports about its card. Number and code never leave the field. */
export interface EnteredCard {
	complete: boolean;
	/** "Valid", or another verdict. */
	validNumber: string;
	validCVC: string;
	validExpiryDate: string;
	/** As card records write it, such as "American Express"; "other" for one that isn't known. */
	brand: string;
	last4: string;
	expiryMonth?: number;
	/** The year's last two digits. */
	expiryYear?: number;
}

export interface CardFieldProps {
	processor: CardProcessor;
	onCardChange: (card: EnteredCard) => void;
	/** The processor's library couldn't begin, so there is no field. */
	onUnavailable?: () => void;
	onFocus?: () => void;
	onBlur?: () => void;
	accessibilityLabel: string;
	autoFocus?: boolean;
	appearance: {
		backgroundColor: string;
		textColor: string;
		placeholderColor: string;
		errorColor: string;
		fontSize: number;
		fontFamily: string;
	};
	style?: ViewStyle;
}

interface BillingDetails {
	name?: string;
	address?: {
		line1?: string | null;
		line2?: string | null;
		city?: string | null;
		/** Two letters. */
		country?: string;
		state?: string | null;
		postalCode?: string | null;
	};
}

export interface BankDetails {
	accountHolderName: string;
	accountNumber: string;
	/** Absent where an account number is enough. */
	routingNumber?: string;
	/** Two letters. */
	country: string;
	currency: string;
}

/** Both reject with the processor's message, which is safe to log. */
export interface CardEntry {
	/** Makes a payment method of the card in the visible field, and gives its id. */
	createPaymentMethod(processor: CardProcessor, billing: BillingDetails): Promise<string>;
	/** Gives a single-use token for a bank account. */
	createBankToken(processor: CardProcessor, details: BankDetails): Promise<string>;
}

export const NO_PAYMENT_METHOD_ID = "No payment method id returned from Stripe.";
