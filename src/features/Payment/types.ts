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
	country?: string | null;
}

/** What is paid, by whom, and what he can pay with. It is asked for once and goes from screen to screen. */
export interface CollectPaymentData {
	/** What is due; missing when the service doesn't say. */
	paymentAmount?: number;
	clientName?: string;
	clientId: string;
	clientBillingAddress?: BillingAddress | null;
	/** The first one. */
	clientEmail?: string;
	workObjectId: string;
	workObjectType: PayableWorkObjectTypes;
	workObjectNumber?: string;
	workObjectSubject?: string | null;
	isBriskoPaymentsEnabled: boolean;
	isCardReaderEnabled: boolean;
	shouldShowTapToPay: boolean;
	/** The business has accepted what Apple asks of those who take cards with an iPhone. */
	hasAcceptedTtpIosTos: boolean;
	/** The card processor's public key, for the field that takes a new card. */
	stripeKey?: string;
	vaultedCreditCards: readonly CreditCardPaymentMethod[];
	vaultedBankAccounts: readonly BankAccountPaymentMethod[];
	autoSendEmailReceipt: boolean;
	/** The sale at hand has made the client, who has no name yet. */
	isClientNew?: boolean;
}

/** One way to pay, as it is listed. A bank account has a `bankName`, a saved card a `brand`. */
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
	/** A card that has run out. */
	isExpired?: boolean;
}

/** What was done towards taking a card with the phone itself while somebody was still choosing. */
export interface TapToPayPreloadedData {
	/** Where the business takes payments. */
	locationId?: string;
	discoveredReader?: { serialNumber: string; locationId: string };
	connectedReaderInfo?: { serialNumber: string; batteryLevel?: number };
	/** The place is known. */
	isReady: boolean;
	/** The search has ended, with or without a reader. */
	isDiscoveryReady: boolean;
	/** So has an attempt to connect it. */
	isConnectionReady: boolean;
	stripeAccountId?: string;
	merchantDisplayName?: string;
}
