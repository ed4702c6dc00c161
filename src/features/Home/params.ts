declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** The group to open on. */
		TodaysAppointments: { initialGroup?: "complete" } | undefined;
	}
}

export {};
