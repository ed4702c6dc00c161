declare module "@/navigation/routes/params" {
	interface RouteParams {
		Search: {
			/** Entered into the field and searched for. */
			searchTerm?: string;
			/** The list to show: "JOBS", "QUOTES" … */
			activeList?: string;
			/** Filters that list. */
			statusFilter?: string;
		};
	}
}

export {};
