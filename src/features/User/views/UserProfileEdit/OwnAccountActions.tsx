import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { DELETE_ACCOUNT_ROUTE, open } from "@/navigation/routes";
import { ActionItem, Card, Divider, type FormSubmitError, showToast, Text } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { usePasswordReset } from "../../hooks";
import { messages } from "./messages";
import type { EditedUser } from "./useEditedUser";

/** Actions for the user's own account only: a new password, and the end of the account. */
export function OwnAccountActions({ user }: { user: EditedUser }) {
	const { formatMessage } = useIntl();
	const { handleReset } = usePasswordReset();
	const [resetPassword] = useOneAtATime(async () => {
		try {
			await handleReset(user.id);
			const emailAddress = user.email?.raw ?? "";
			showToast({
				message: `${formatMessage(messages.passwordResetToast)}${emailAddress}`,
				bottomTabsVisible: true,
			});
		} catch (error) {
			if (!isDeviceOnline()) {
				showUnavailableNetworkAlert(formatMessage);
				return;
			}
			const reason = getErrorMessage(error as FormSubmitError, formatMessage);
			showToast({ message: reason ?? "", bottomTabsVisible: true });
		}
	});
	return (
		<>
			<Divider size="largest" />
			<Card>
				<ActionItem
					title={formatMessage(messages.passwordChangeTitle)}
					onPress={() => void resetPassword()}
				>
					<Text level="textSupporting" variation="subdued">
						{formatMessage(messages.passwordChangeMessage)}
					</Text>
				</ActionItem>
				{user.isAccountOwner ? (
					<>
						<Divider />
						<ActionItem
							title={formatMessage(messages.closeAccountTitle)}
							onPress={() => open(DELETE_ACCOUNT_ROUTE)}
						>
							<Text level="textSupporting" variation="subdued">
								{formatMessage(messages.closeAccountDescription)}
							</Text>
						</ActionItem>
					</>
				) : null}
			</Card>
		</>
	);
}
