const id = "features.Job.views.JobSearch" as const;

export const messages = {
	selectJob: { id: `${id}.selectJob`, defaultMessage: "Select Job" },
	searchPlaceholder: {
		id: `${id}.searchPlaceholder`,
		defaultMessage: "Search client, property, job title or #",
	},
	listHeader: { id: `${id}.listHeader`, defaultMessage: "Active Jobs" },
	noResults: { id: `${id}.noResults`, defaultMessage: "No results found" },
	noActiveJobsTitle: { id: `${id}.noActiveJobsTitle`, defaultMessage: "No active jobs found" },
	noActiveJobsDescription: {
		id: `${id}.noActiveJobsDescription`,
		defaultMessage: "There are no jobs to select from",
	},
	errorTitle: { id: `${id}.errorTitle`, defaultMessage: "Something went wrong" },
	errorDescription: {
		id: `${id}.errorDescription`,
		defaultMessage: "Could not load content. Refresh to try again.",
	},
	refreshButtonLabel: { id: `${id}.refreshButtonLabel`, defaultMessage: "Refresh" },
};
