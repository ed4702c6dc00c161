declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** The schedule hands over all that the screen shows; it has already moved the times. */
		EventView: {
			title: string;
			description?: string;
			allDay: boolean;
			startAt: string;
			endAt: string;
			recurringSummary?: string | null;
		};
	}
}

export {};
