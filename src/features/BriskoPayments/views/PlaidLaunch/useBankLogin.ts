import { useRoute } from "@react-navigation/native";
import { open } from "@/navigation/routes";
import { bankLink } from "@/platform/bankLink";
import { useBankConnection } from "../../hooks/useBankConnection";
import type { ConnectedBank } from "../../hooks/useNavigateOnConnectBankAccountSuccess";
import { originOf, returnRouteOf } from "../../navigation";
import { useConnectPlaidBankAccount } from "./useConnectPlaidBankAccount";
import { usePlaidLinkAccountTokenQuery } from "./usePlaidLinkAccountTokenQuery";

/** The user left while the bank was still asking questions. */
const MIDWAY = /requires|institution/;

/** Opens the login at the user's bank, and connects the account that is chosen there. */
export function useBankLogin(onConnectSuccess: (bank?: ConnectedBank) => Promise<void>) {
	const { params } = useRoute();
	const { getPlaidLinkToken } = usePlaidLinkAccountTokenQuery();
	const { connectBankAccount } = useConnectPlaidBankAccount();
	const { connect, findEarlier } = useBankConnection();
	return async (): Promise<void> => {
		if (await findEarlier()) return onConnectSuccess();
		const login = await bankLink.open(await getPlaidLinkToken());
		if ("status" in login) {
			if (login.hasFailed) throw new Error("The login at the bank failed");
			const returnRoute = returnRouteOf(originOf(params));
			if (returnRoute && MIDWAY.test(login.status)) open(returnRoute);
			return;
		}
		let bank: ConnectedBank | undefined;
		await connect(login.last4, async () => {
			const answer = await connectBankAccount(login.publicToken, login.accountId);
			bank = answer ? { bankName: answer.bankName, bankLast4: answer.last4 } : undefined;
		});
		await onConnectSuccess(bank);
	};
}
