import { useCallback } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { messages } from "./messages";

/** Returns a function that warns about the missing bank account, and asks whether to leave. */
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
