import { CardStatus } from "@/graphql/enums";
import type { InlineLabelColor } from "@/tessaline";

/** Besides those of the service: a card that is still being made. */
export type CardState = CardStatus | "PROCESSING";

export const cardStatuses: Record<CardState, { label: string; tone: InlineLabelColor }> = {
	ACTIVE: { label: "Active", tone: "green" },
	INACTIVE: { label: "Inactive", tone: "greyBlue" },
	CANCELED: { label: "Canceled", tone: "red" },
	SENT: { label: "On its way", tone: "lightBlue" },
	FROZEN: { label: "Frozen", tone: "greyBlue" },
	LOCKED: { label: "Locked", tone: "greyBlue" },
	PROCESSING: { label: "Processing", tone: "yellow" },
};

type Shipping = string | null | undefined;

export const inProcessingState = (status: CardStatus, shippingStatus: Shipping): boolean =>
	status === CardStatus.SENT && shippingStatus === "pending";

export const inShippedState = (status: CardStatus, shippingStatus: Shipping): boolean =>
	status === CardStatus.SENT && (shippingStatus === "shipped" || shippingStatus === "delivered");

export const cardStateOf = (status: CardStatus, shippingStatus: Shipping): CardState =>
	inProcessingState(status, shippingStatus) ? "PROCESSING" : status;
