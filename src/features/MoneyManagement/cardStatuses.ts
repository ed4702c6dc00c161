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

type ShippingStatus = string | null | undefined;
type OptionalCardStatus = CardStatus | null | undefined;

export const inProcessingState = (
	status: OptionalCardStatus,
	shippingStatus: ShippingStatus,
): boolean => status === CardStatus.SENT && shippingStatus === "pending";

export const inShippedState = (
	status: OptionalCardStatus,
	shippingStatus: ShippingStatus,
): boolean =>
	status === CardStatus.SENT && (shippingStatus === "shipped" || shippingStatus === "delivered");

export const cardStateOf = (
	status: OptionalCardStatus,
	shippingStatus: ShippingStatus,
): CardState | undefined =>
	inProcessingState(status, shippingStatus) ? "PROCESSING" : (status ?? undefined);
