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

/** The same where it is due; each layout shows it on one of its main screens only. */
export function AccountDeletionNotice() {
	const { data } = useAccountDeletionRequest();
	return data?.accountDeletionRequest?.requestedAt ? <DeleteAccountBanner /> : null;
}
