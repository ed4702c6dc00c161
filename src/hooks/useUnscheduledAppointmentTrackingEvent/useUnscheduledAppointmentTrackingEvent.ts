import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { recordEvent, VIEWED_APPOINTMENT } from "@/utils/analytics";

interface Appointment {
	type: "Visit" | "Task" | "Assessment";
	/** Null for an appointment without a date, undefined while loading. */
	startAt: string | null | undefined;
}

/** Records once that the user views an appointment without a date. */
export function useUnscheduledAppointmentTrackingEvent({ type, startAt }: Appointment): void {
	const { getState } = useNavigation();
	const isRecorded = useRef(false);
	useEffect(() => {
		if (startAt !== null || isRecorded.current) return;
		isRecorded.current = true;
		const params = getState()?.routes.at(-1)?.params as
			| { navigateFromMapView?: boolean }
			| undefined;
		recordEvent({
			name: VIEWED_APPOINTMENT,
			customAttributes: {
				source: params?.navigateFromMapView ? "Map" : "Other",
				type,
				unscheduled: true,
			},
			sendToAmplitude: true,
		});
	}, [startAt, type, getState]);
}
