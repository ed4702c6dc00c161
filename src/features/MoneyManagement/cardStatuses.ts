import { CardStatus } from "@/graphql/enums";
import type { InlineLabelColor } from "@/tessaline";

/** Besides those of the service: a card that is still being made. */
export type CardState = CardStatus | "PROCESSING";

export const cardStatuses: Record<CardState, { tone: InlineLabelColor }> = {
	ACTIVE: { tone: "green" },
	INACTIVE: { tone: "greyBlue" },
	CANCELED: { tone: "red" },
	SENT: { tone: "lightBlue" },
	FROZEN: { tone: "greyBlue" },
	LOCKED: { tone: "greyBlue" },
	PROCESSING: { tone: "yellow" },
};

type Shipping = string | null | undefined;

export const inProcessingState = (status: CardStatus, shippingStatus: Shipping): boolean =>
	status === CardStatus.SENT && shippingStatus === "pending";

export const inShippedState = (status: CardStatus, shippingStatus: Shipping): boolean =>
	status === CardStatus.SENT && (shippingStatus === "shipped" || shippingStatus === "delivered");

export const cardStateOf = (status: CardStatus, shippingStatus: Shipping): CardState =>
	inProcessingState(status, shippingStatus) ? "PROCESSING" : status;
