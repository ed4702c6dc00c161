import { useIntl } from "react-intl";
import { useAccountContext } from "@/providers/Account";
import { Banner } from "@/tessaline";
import { messages } from "./messages";
import { useAccountDeletionRequest } from "./useAccountDeletionRequest";

/** Warns everybody in the business that it is about to be closed. */
export function DeleteAccountBanner() {
	const { formatMessage } = useIntl();
	const { account } = useAccountContext();
	const accountName = account.name || formatMessage(messages.thisAccount);
	return (
		<Banner type="warning">
			{formatMessage(messages.accountMarkedForDeletion, { accountName })}
		</Banner>
	);
}

/** Shows the warning if it applies. Each layout has it on only one of its main screens. */
export function AccountDeletionNotice() {
	const { data } = useAccountDeletionRequest();
	return data?.accountDeletionRequest?.requestedAt ? <DeleteAccountBanner /> : null;
}
