import { CardStatus } from "@/graphql/enums";
import type { InlineLabelColor } from "@/tessaline";

/** The service's states, and one for a card that is still being made. */
export type CardState = CardStatus | "PROCESSING";

export const cardStatuses: Partial<Record<CardState, { tone: InlineLabelColor }>> = {
	ACTIVE: { tone: "green" },
	INACTIVE: { tone: "greyBlue" },
	CANCELED: { tone: "red" },
	SENT: { tone: "lightBlue" },
	FROZEN: { tone: "greyBlue" },
	LOCKED: { tone: "greyBlue" },
	PROCESSING: { tone: "yellow" },
};

type Shipping = string | null | undefined;
type Status = CardStatus | null | undefined;

export const inProcessingState = (status: Status, shippingStatus: Shipping): boolean =>
	status === CardStatus.SENT && shippingStatus === "pending";

export const inShippedState = (status: Status, shippingStatus: Shipping): boolean =>
	status === CardStatus.SENT && (shippingStatus === "shipped" || shippingStatus === "delivered");

export const cardStateOf = (status: Status, shippingStatus: Shipping): CardState | undefined =>
	inProcessingState(status, shippingStatus) ? "PROCESSING" : (status ?? undefined);
