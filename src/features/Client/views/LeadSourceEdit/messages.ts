const id = "features.Client.views.LeadSourceEdit" as const;
const list = `${id}.components.LeadSourcesList` as const;
const overlay = `${id}.components.CreateCustomLeadSourceOverlay` as const;

export const messages = {
	title: { id: `${id}.leadSourceEdit.title`, defaultMessage: "Add lead source" },
	searchPlaceholder: { id: `${list}.searchPlaceholder`, defaultMessage: "Search lead sources" },
	createNewLeadSource: {
		id: `${list}.createNewLeadSource`,
		defaultMessage: "Create New Lead Source",
	},
	a11yLabel: { id: `${list}.a11yLabel`, defaultMessage: "Lead sources" },
	noResults: {
		id: `${list}.search.noResults`,
		defaultMessage: 'No results for "{searchString}"',
	},
	noQueryResults: { id: `${list}.noQueryResults`, defaultMessage: "No results found" },
	overlayTitle: { id: `${overlay}.title`, defaultMessage: "Create new lead source" },
	customLeadSourceInputPlaceholder: {
		id: `${overlay}.customLeadSourceInputPlaceholder`,
		defaultMessage: "Lead source",
	},
	saveButton: { id: `${overlay}.saveButton`, defaultMessage: "Save" },
	customLeadSourceRequired: {
		id: `${overlay}.customLeadSourceRequired`,
		defaultMessage: "Lead source is required",
	},
};
