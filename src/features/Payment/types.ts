import type { IconName } from "@/tessaline";
import type {
	BankAccountPaymentMethod,
	CreditCardPaymentMethod,
	PayableWorkObjectTypes,
	SelectablePaymentMethods,
} from "./utils";

export interface BillingAddress {
	street1?: string | null;
	street2?: string | null;
	city?: string | null;
	province?: string | null;
	postalCode?: string | null;
	/** The country's English name. */
	country?: string | null;
}

/** What is paid, by whom, and the client's payment methods. It is fetched once and passed from screen to screen. */
export interface CollectPaymentData {
	/** The balance. Undefined if the service doesn't return it. */
	paymentAmount?: number;
	clientName?: string;
	clientId: string;
	clientBillingAddress?: BillingAddress | null;
	/** The client's first address. */
	clientEmail?: string;
	workObjectId: string;
	workObjectType: PayableWorkObjectTypes;
	workObjectNumber?: string;
	workObjectSubject?: string | null;
	isBriskoPaymentsEnabled: boolean;
	isCardReaderEnabled: boolean;
	shouldShowTapToPay: boolean;
	/** The business has accepted Apple's terms for taking cards with an iPhone. */
	hasAcceptedTtpIosTos: boolean;
	/** The card processor's public key, for the field that takes a new card. */
	stripeKey?: string;
	vaultedCreditCards: readonly CreditCardPaymentMethod[];
	vaultedBankAccounts: readonly BankAccountPaymentMethod[];
	autoSendEmailReceipt: boolean;
	/** The client was created by the current sale and has no name yet. */
	isClientNew?: boolean;
}

/** One payment method in the list. A bank account has a `bankName`, a saved card a `brand`. */
export interface PaymentMethodOption {
	paymentMethod: SelectablePaymentMethods;
	getLabel: () => string;
	icon?: IconName;
	uuid?: string;
	defaultMethod?: boolean;
	bankName?: string;
	brand?: string;
	expiryMonth?: number;
	expiryYear?: number;
	/** The card has expired. */
	isExpired?: boolean;
}

/** The phone's own reader. */
export interface ConnectedReader {
	serialNumber: string;
	batteryLevel?: number;
}

/** What was prepared for taking a card with the phone itself while the user was still choosing. */
export interface TapToPayPreloadedData {
	locationId?: string;
	discoveredReader?: { serialNumber: string; locationId: string };
	connectedReaderInfo?: ConnectedReader;
	/** The location is known. */
	isReady: boolean;
	/** The search has ended, with or without a reader. */
	isDiscoveryReady: boolean;
	/** The attempt to connect has ended, with or without success. */
	isConnectionReady: boolean;
	stripeAccountId?: string;
	merchantDisplayName?: string;
}
