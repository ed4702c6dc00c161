import { useRoute } from "@react-navigation/native";
import { open } from "@/navigation/routes";
import { bankLink } from "@/platform/bankLink";
import { useBankConnection } from "../../hooks/useBankConnection";
import type { ConnectedBank } from "../../hooks/useNavigateOnConnectBankAccountSuccess";
import { originOf, returnRouteOf } from "../../navigation";
import { useConnectPlaidBankAccount } from "./useConnectPlaidBankAccount";
import { usePlaidLinkAccountTokenQuery } from "./usePlaidLinkAccountTokenQuery";

/** The user left while the bank was still asking questions. */
const UNFINISHED_LOGIN_STATUS = /requires|institution/;

/** Opens the login at the user's bank, and connects the account that is chosen there. */
export function useBankLogin(onConnectSuccess: (bank?: ConnectedBank) => Promise<void>) {
	const { params } = useRoute();
	const { getPlaidLinkToken } = usePlaidLinkAccountTokenQuery();
	const { connectBankAccount } = useConnectPlaidBankAccount();
	const { connectBank, hasEarlierAttemptConnected } = useBankConnection();
	return async (): Promise<void> => {
		if (await hasEarlierAttemptConnected()) return onConnectSuccess();
		const linkToken = await getPlaidLinkToken();
		const login = await bankLink.open(linkToken);
		if ("status" in login) {
			if (login.hasFailed) throw new Error("The login at the bank failed");
			const returnRoute = returnRouteOf(originOf(params));
			if (returnRoute && UNFINISHED_LOGIN_STATUS.test(login.status)) open(returnRoute);
			return;
		}
		const connectedBank = await connectBank(login.last4, async () => {
			const metadata = await connectBankAccount(login.publicToken, login.accountId);
			return metadata ? { bankName: metadata.bankName, bankLast4: metadata.last4 } : undefined;
		});
		await onConnectSuccess(connectedBank);
	};
}
