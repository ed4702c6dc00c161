import { serviceNow } from "@/utils/network";
import { SelectablePaymentMethods as Methods } from "../utils";
import type { OfflinePaymentDetailsInput } from "./documents.generated";

/** What the user enters about a payment made outside the system. */
export interface OfflinePaymentDetails {
	/** Any date that can be parsed. Without one, the payment is dated now. */
	transactionDate?: string;
	details?: string;
	checkNumber?: string;
	ccTransactionNumber?: string;
	bankTransferConfirmationNumber?: string;
	achBankPaymentConfirmationNumber?: string;
	eTransferConfirmationNumber?: string;
	venmoConfirmationNumber?: string;
	paypalConfirmationNumber?: string;
	zelleConfirmationNumber?: string;
	cashAppConfirmationNumber?: string;
	otherConfirmationNumber?: string;
}

/**
 * The date that a payment is recorded under: now, or the chosen day with the current seconds. They tell it apart from
 * another user's payment of the same amount.
 */
export function getEntryDate({ transactionDate }: OfflinePaymentDetails): string {
	const now = serviceNow();
	const entryDate = transactionDate ? new Date(transactionDate) : now;
	entryDate.setUTCSeconds(now.getUTCSeconds(), now.getUTCMilliseconds());
	return entryDate.toISOString();
}

type NumberField = Exclude<keyof OfflinePaymentDetails, "transactionDate" | "details">;

interface MethodFields {
	/** The service's input field for a payment with this method. */
	inputField: keyof OfflinePaymentDetailsInput;
	/** The form's field for the number. Cash has none. */
	numberField?: NumberField;
	/** The service's name for the number, if it isn't "confirmationNumber". */
	numberInputField?: string;
}

const checkFields: MethodFields = {
	inputField: "checkPaymentDetails",
	numberField: "checkNumber",
	numberInputField: "checkNumber",
};

const fieldsByMethod: Partial<Record<Methods, MethodFields>> = {
	[Methods.OFFLINE_CASH]: { inputField: "cashPaymentDetails" },
	[Methods.OFFLINE_CHECK]: checkFields,
	[Methods.OFFLINE_CHEQUE]: checkFields,
	[Methods.OFFLINE_CREDIT_CARD]: {
		inputField: "creditCardPaymentDetails",
		numberField: "ccTransactionNumber",
		numberInputField: "ccTransactionNumber",
	},
	[Methods.OFFLINE_MONEY_ORDER]: { inputField: "moneyOrderPaymentDetails" },
	[Methods.OFFLINE_BANK_TRANSFER]: {
		inputField: "bankTransferPaymentDetails",
		numberField: "bankTransferConfirmationNumber",
	},
	[Methods.OFFLINE_ACH_BANK_PAYMENT]: {
		inputField: "achBankPaymentPaymentDetails",
		numberField: "achBankPaymentConfirmationNumber",
	},
	[Methods.OFFLINE_E_TRANSFER]: {
		inputField: "eTransferPaymentDetails",
		numberField: "eTransferConfirmationNumber",
	},
	[Methods.OFFLINE_VENMO]: {
		inputField: "venmoPaymentDetails",
		numberField: "venmoConfirmationNumber",
	},
	[Methods.OFFLINE_PAYPAL]: {
		inputField: "paypalPaymentDetails",
		numberField: "paypalConfirmationNumber",
	},
	[Methods.OFFLINE_ZELLE]: {
		inputField: "zellePaymentDetails",
		numberField: "zelleConfirmationNumber",
	},
	[Methods.OFFLINE_CASH_APP]: {
		inputField: "cashAppPaymentDetails",
		numberField: "cashAppConfirmationNumber",
	},
	[Methods.OFFLINE_OTHER]: {
		inputField: "otherPaymentDetails",
		numberField: "otherConfirmationNumber",
	},
};

/** The form's field for the number of a payment with this method. */
export const getNumberField = (method: Methods | undefined): NumberField | undefined =>
	method && fieldsByMethod[method]?.numberField;

/** The details as the service expects them. Empty fields are left out. */
export function toPaymentDetails(
	method: Methods,
	offlineDetails: OfflinePaymentDetails,
): OfflinePaymentDetailsInput {
	const fields = fieldsByMethod[method];
	if (!fields) return {};
	const { inputField, numberField, numberInputField = "confirmationNumber" } = fields;
	const { details } = offlineDetails;
	const number = numberField && offlineDetails[numberField];
	return {
		[inputField]: { ...(details && { details }), ...(number && { [numberInputField]: number }) },
	};
}
