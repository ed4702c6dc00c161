import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { getErrorMessage } from "@/components/LoadAndError";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { saveOutcomeOf } from "@/graphql/submit";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { Banner, Button, buildThemedStyles, Heading, KeyboardScrollView } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { CreateDeletionRequest } from "./CreateDeletionRequest";
import { DeletionRequested } from "./DeletionRequested";
import { messages } from "./messages";
import { useRequestDeletion } from "./useRequestDeletion";

/** Not translated; the field's placeholder shows it. */
const CONFIRMATION = "CLOSE";

interface DeletionRequestProps {
	deletionRequest: { requestedAt: string | null };
	canRequestDeletion: boolean;
	/** When the paid period ends, and the account closes. */
	nextBillingDate?: string;
}

/** Requests to close the whole account, or shows that this was requested. */
export function DeletionRequest({
	deletionRequest,
	canRequestDeletion,
	nextBillingDate,
}: DeletionRequestProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const requestDeletion = useRequestDeletion();
	const systemBarPadding = useSystemBarPadding();
	const [confirmation, setConfirmation] = useState("");
	const [hasJustRequested, setHasJustRequested] = useState(false);
	const [errorText, setErrorText] = useState<string>();
	const [sendRequest, isSending] = useOneAtATime(async () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setErrorText(undefined);
		try {
			const isAccepted = await requestDeletion();
			if (isAccepted) setHasJustRequested(true);
			else setErrorText(formatMessage(messages.errorDeleteAccountMessage));
		} catch (error) {
			const mayHaveArrived = saveOutcomeOf(error) === "unconfirmed";
			setErrorText(
				mayHaveArrived
					? getErrorMessage(error as Error, formatMessage)
					: formatMessage(messages.errorDeleteAccountMessage),
			);
		}
	});
	useConfirmBeforeBack({ alwaysPreventBack: isSending, shouldShowAlert: false });

	const isRequested = hasJustRequested || Boolean(deletionRequest.requestedAt);
	return (
		<View style={styles.screen}>
			{errorText ? <Banner type="error">{errorText}</Banner> : null}
			<KeyboardScrollView>
				<View style={[styles.content, { marginBottom: systemBarPadding }]}>
					{isRequested ? <DeletionRequested nextBillingDate={nextBillingDate} /> : null}
					{!isRequested && canRequestDeletion ? (
						<CreateDeletionRequest confirmation={confirmation} onChange={setConfirmation} />
					) : null}
					{!isRequested && !canRequestDeletion ? (
						<Heading>{formatMessage(messages.deletionBlockedHeader)}</Heading>
					) : null}
					{isSending ? <UnconfirmedRequestNotice /> : null}
					{isRequested ? null : (
						<Button
							variation="destructive"
							label={formatMessage(messages.deleteAccountButton)}
							disabled={!canRequestDeletion || confirmation !== CONFIRMATION}
							loading={isSending}
							onPress={() => void sendRequest()}
						/>
					)}
				</View>
			</KeyboardScrollView>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"], gap: tokens["space-large"] },
}));
