import { type CardProcessor, cardEntry } from "@/platform/cardEntry";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { useBankConnection } from "../../hooks/useBankConnection";
import type { ConnectedBank } from "../../hooks/useNavigateOnConnectBankAccountSuccess";
import { type BankFormValues, toBankDetails } from "./bankDetails";
import { useBriskoPaymentsManualConnectBankAccountMutation } from "./useBriskoPaymentsManualConnectBankAccountMutation";

const noResponseError: FormSubmitError = {
	errorType: FormSubmitErrorType.NetworkError,
	networkErrors: "No answer",
};

interface PayoutAccount {
	countryCode: string;
	/** The currency of the payouts; undefined until it is known. */
	currencyCode: string | undefined;
	processor: CardProcessor;
}

/** Returns a function that connects the typed bank. The card processor exchanges its numbers for a token. */
export function useSaveBankDetails({ countryCode, currencyCode, processor }: PayoutAccount) {
	const { connectBank, hasEarlierAttemptConnected } = useBankConnection();
	const { handleBriskoPaymentsManualConnectBankAccount } =
		useBriskoPaymentsManualConnectBankAccountMutation();
	return async (values: BankFormValues): Promise<ConnectedBank | undefined> => {
		const bankDetails = toBankDetails(values, countryCode, currencyCode ?? "");
		const last4 = bankDetails.accountNumber.slice(-4);
		try {
			if (await hasEarlierAttemptConnected(last4)) return undefined;
			const bankToken = await cardEntry.createBankToken(processor, bankDetails);
			return await connectBank(last4, () =>
				handleBriskoPaymentsManualConnectBankAccount(bankToken),
			);
		} catch (error) {
			throw isNetworkFailure(error) ? noResponseError : error;
		}
	};
}
