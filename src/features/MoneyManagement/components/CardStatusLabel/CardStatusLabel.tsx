import { useIntl } from "react-intl";
import { InlineLabel, type InlineLabelProps } from "@/tessaline";
import { type CardState, cardStatuses } from "../../cardStatuses";
import { messages } from "./messages";

const texts: Record<CardState, keyof typeof messages> = {
	ACTIVE: "activeLabel",
	INACTIVE: "inactiveLabel",
	CANCELED: "canceledLabel",
	SENT: "onItsWayLabel",
	FROZEN: "frozenLabel",
	LOCKED: "lockedLabel",
	PROCESSING: "processingLabel",
};

export function useCardStatusText(state: CardState): string {
	return useIntl().formatMessage(messages[texts[state]]);
}

/** How things stand with a card, in a word. */
export const CardStatusLabel = ({
	state,
	size,
}: { state: CardState } & Pick<InlineLabelProps, "size">) => (
	<InlineLabel color={cardStatuses[state].tone} size={size} transform="none">
		{useCardStatusText(state)}
	</InlineLabel>
);
