/*
 * Describes the choices offered in the step as data, joining each card's type to its texts and
 * picture.
 */
import type { MessageDescriptor } from "react-intl";
import type { Shape } from "@/components/Picture";
import { messages } from "./messages";
import { paymentPicture, planningPicture } from "./pictures";

/**
 * The constant and the type share a name, so `CARD_TYPE.tapToPay` is a value while `CARD_TYPE` is
 * also the union of both strings. A new key extends the two together.
 */
export const CARD_TYPE = { tapToPay: "tapToPay", quoteAndSchedule: "quoteAndSchedule" } as const;
export type CARD_TYPE = (typeof CARD_TYPE)[keyof typeof CARD_TYPE];

export interface Experience {
	type: CARD_TYPE;
	title: MessageDescriptor;
	items: MessageDescriptor[];
	picture: readonly Shape[];
	/** In px. The picture stands on the lower edge of the card's panel. */
	pictureSize: number;
}

/**
 * The cards appear in this order, and `type` serves as their React key, so it must not repeat.
 */
export const experiences: Experience[] = [
	{
		type: CARD_TYPE.tapToPay,
		title: messages.tapToPayCardTitle,
		items: [
			messages.tapToPayCardListItem1,
			messages.tapToPayCardListItem2,
			messages.tapToPayCardListItem3,
			messages.tapToPayCardListItem4,
		],
		picture: paymentPicture,
		pictureSize: 130,
	},
	{
		type: CARD_TYPE.quoteAndSchedule,
		title: messages.quoteAndScheduleCardTitle,
		items: [
			messages.quoteAndScheduleCardListItem1,
			messages.quoteAndScheduleCardListItem2,
			messages.quoteAndScheduleCardListItem3,
		],
		picture: planningPicture,
		pictureSize: 120,
	},
];
