import { useCallback } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { messages } from "./messages";

/** Asks before somebody leaves whose clients can pay, but whose money has no bank to go to. */
export function useShowFlowExitWarning() {
	const { formatMessage } = useIntl();
	const showFlowExitWarning = useCallback(
		(onLeave: () => void) =>
			alerts.alert(
				formatMessage(messages.flowExitWarningTitle),
				formatMessage(messages.flowExitWarningMessage),
				[
					{ text: formatMessage(messages.cancelButton), style: "cancel" },
					{ text: formatMessage(messages.leaveButton), isPreferred: true, onPress: onLeave },
				],
			),
		[formatMessage],
	);
	return { showFlowExitWarning };
}
