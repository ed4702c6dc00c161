import { format } from "date-fns/format";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import type { MapMarker } from "@/modules/AppointmentMap";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";

/** Today's pins: one for each location, in the order of the cards. */
export function useMarkers(cards: readonly ScheduleCard[]): MapMarker[] {
	const { formatMessage } = useIntl();
	const { accountTimeFormat } = useAccountTimeInfo();
	return useMemo(() => {
		const cardsByLocation = new Map<string, ScheduleCard[]>();
		for (const card of cards) {
			const coordinates = card.property?.address.coordinates;
			if (!coordinates) continue;
			const key = `${coordinates.latitude},${coordinates.longitude}`;
			cardsByLocation.set(key, [...(cardsByLocation.get(key) ?? []), card]);
		}
		return [...cardsByLocation].flatMap(([id, locationCards]) => {
			const [firstCard] = locationCards;
			const coordinates = firstCard?.property?.address.coordinates;
			if (!firstCard || !coordinates) return [];
			const appointmentIds = [...new Set(locationCards.map(({ appointmentId }) => appointmentId))];
			const getTimeLabel = () => {
				if (firstCard.allDay || !firstCard.startAtDate) return formatMessage(messages.anytimePin);
				// Formatted like all other times of the business.
				return format(firstCard.startAtDate, accountTimeFormat);
			};
			return {
				id,
				type: firstCard.typename,
				label: appointmentIds.length > 1 ? formatMessage(messages.multipleLabel) : getTimeLabel(),
				initialsOfAssignees: [""],
				isComplete: locationCards.every(({ isComplete }) => isComplete),
				isUnscheduled: false,
				coordinates,
				appointmentIds,
			};
		});
	}, [cards, formatMessage, accountTimeFormat]);
}
