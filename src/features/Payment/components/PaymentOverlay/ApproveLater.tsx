import { useState } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { cancelledByUser } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { Banner, Button, usePreventTapWhenOffline } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { overlayMessages } from "./messages";

interface ApproveLaterProps {
	/** Rejects with the reason for a failure, or with `cancelledByUser` if the user has cancelled. */
	onApprove: () => Promise<unknown>;
	onApproved: () => void;
}

/** Approves a quote now, without taking its deposit. */
export function ApproveLater({ onApprove, onApproved }: ApproveLaterProps) {
	const { formatMessage } = useIntl();
	const { handlePress } = usePreventTapWhenOffline();
	const [errorText, setErrorText] = useState<string>();
	const [approve, isApproving] = useOneAtATime(async () => {
		setErrorText(undefined);
		try {
			await onApprove();
			onApproved();
		} catch (error) {
			if (error === cancelledByUser) return;
			setErrorText(
				isNetworkFailure(error)
					? formatMessage(commonMessages.networkNeededMessage)
					: getErrorMessage(error as Error, formatMessage),
			);
		}
	});
	return (
		<>
			{errorText ? <Banner type="error">{errorText}</Banner> : null}
			<Button
				type="tertiary"
				label={formatMessage(overlayMessages.approveAndCollectButton)}
				loading={isApproving}
				onPress={handlePress(() => void approve())}
			/>
			{isApproving ? <UnconfirmedRequestNotice /> : null}
		</>
	);
}
