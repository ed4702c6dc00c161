declare module "@/navigation/routes/params" {
	interface RouteParams {
		Search: {
			/** Is put into the field and searched for. */
			searchTerm?: string;
			/** The list to show: "JOBS", "QUOTES" … */
			activeList?: string;
			/** Narrows that list. */
			statusFilter?: string;
		};
	}
}

export {};
