import type { MessageDescriptor } from "react-intl";

const cards = "features.Visit.views.VisitView.components.DetailsTab.components";

export const messages = {
	customFieldsCardA11YLabel: {
		id: `${cards}.CustomFieldsCard.customFieldsCardA11YLabel`,
		defaultMessage: "Custom Fields card",
	},
	customFieldsFooterMessage: {
		id: `${cards}.CustomFieldsCard.customFieldsFooterMessage`,
		defaultMessage: "Custom fields can be edited on the job",
	},
	jobStatusCardA11YLabel: {
		id: `${cards}.JobStatusCard.jobStatusCardA11YLabel`,
		defaultMessage: "Job Status card",
	},
} satisfies Record<string, MessageDescriptor>;
