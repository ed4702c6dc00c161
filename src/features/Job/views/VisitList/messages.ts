export const messages = {
	title: { id: "features.Job.views.VisitList.visitsTitle", defaultMessage: "Visits" },
	visitListViewA11YLabel: {
		id: "features.Job.views.VisitList.visitListViewA11YLabel",
		defaultMessage: "Visit list view",
	},
	addA11yLabel: {
		id: "features.Job.views.VisitList.addA11yLabel",
		defaultMessage: "Add button",
	},
};
