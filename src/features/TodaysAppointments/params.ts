import type { AppointmentGroup } from "./groupedCards";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** The group to open on; the active ones when absent. */
		TodaysAppointments: { initialGroup?: AppointmentGroup } | undefined;
	}
}
