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
		const spots = new Map<string, ScheduleCard[]>();
		for (const card of cards) {
			const at = card.property?.address.coordinates;
			if (!at) continue;
			const key = `${at.latitude},${at.longitude}`;
			spots.set(key, [...(spots.get(key) ?? []), card]);
		}
		return [...spots].flatMap(([id, here]) => {
			const [first] = here;
			const coordinates = first?.property?.address.coordinates;
			if (!first || !coordinates) return [];
			const appointmentIds = [...new Set(here.map(({ appointmentId }) => appointmentId))];
			const time = () => {
				if (first.allDay || !first.startAtDate) return formatMessage(messages.anytimePin);
				// Formatted like all other times of the business.
				return format(first.startAtDate, accountTimeFormat);
			};
			return {
				id,
				type: first.typename,
				label: appointmentIds.length > 1 ? formatMessage(messages.multipleLabel) : time(),
				initialsOfAssignees: [""],
				isComplete: here.every(({ isComplete }) => isComplete),
				isUnscheduled: false,
				coordinates,
				appointmentIds,
			};
		});
	}, [cards, formatMessage, accountTimeFormat]);
}
