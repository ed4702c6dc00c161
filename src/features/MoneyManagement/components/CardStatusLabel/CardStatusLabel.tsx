import { useIntl } from "react-intl";
import { enumToText } from "@/intl";
import { InlineLabel, type InlineLabelProps } from "@/tessaline";
import { type CardState, cardStatuses } from "../../cardStatuses";
import { messages } from "./messages";

/** Partial, since the service may add states. */
const statusMessageKeys: Partial<Record<CardState, keyof typeof messages>> = {
	ACTIVE: "activeLabel",
	INACTIVE: "inactiveLabel",
	CANCELED: "canceledLabel",
	SENT: "onItsWayLabel",
	FROZEN: "frozenLabel",
	LOCKED: "lockedLabel",
	PROCESSING: "processingLabel",
};

export function useCardStatusText(state: CardState | undefined): string | undefined {
	const { formatMessage } = useIntl();
	if (!state) return undefined;
	const messageKey = statusMessageKeys[state];
	return messageKey ? formatMessage(messages[messageKey]) : enumToText(state);
}

/** A label for the card's state. */
export function CardStatusLabel({
	state,
	size,
}: { state: CardState | undefined } & Pick<InlineLabelProps, "size">) {
	const statusText = useCardStatusText(state);
	if (!state || !statusText) return null;
	return (
		<InlineLabel color={cardStatuses[state]?.tone ?? "greyBlue"} size={size} transform="none">
			{statusText}
		</InlineLabel>
	);
}
