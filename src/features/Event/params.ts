declare module "@/navigation/routes/params" {
	interface RouteParams {
		/** The schedule passes all that the screen shows, with the times already converted. */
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
