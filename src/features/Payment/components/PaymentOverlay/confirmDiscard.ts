import type { IntlShape, MessageDescriptor } from "react-intl";
import { alerts } from "@/platform/alerts";
import { overlayMessages } from "./messages";

/** Asks before typed input is discarded. */
export const confirmDiscard = (
	formatMessage: IntlShape["formatMessage"],
	messages: { exitTitle: MessageDescriptor; exitMessage: MessageDescriptor },
	onDiscard: () => void,
): void =>
	alerts.alert(formatMessage(messages.exitTitle), formatMessage(messages.exitMessage), [
		{ text: formatMessage(overlayMessages.stay), style: "cancel" },
		{ text: formatMessage(overlayMessages.leave), onPress: onDiscard },
	]);
