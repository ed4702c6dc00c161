import type { AppointmentGroup } from "./appointmentStatus";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** The group to open on; defaults to the active ones. */
		TodaysAppointments: { initialGroup?: AppointmentGroup } | undefined;
	}
}
