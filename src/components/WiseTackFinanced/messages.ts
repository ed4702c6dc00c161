import type { MessageDescriptor } from "react-intl";

export const messages = {
	approvedFinancing: {
		id: "components.WiseTackFinanced.approvedFinancing",
		defaultMessage: "Approved loan amount of",
	},
	clientFinancingAvailable: {
		id: "components.WiseTackFinanced.clientFinancingAvailable",
		defaultMessage: "Client financing available",
	},
	asLowAs: {
		id: "components.WiseTackFinanced.asLowAs",
		defaultMessage: "As low as <strong>{amount}/mo</strong> for <strong>{months} months</strong>",
	},
	financingVia: {
		id: "components.WiseTackFinanced.components.PoweredByWisetack.financingVia",
		defaultMessage: "Financing via",
	},
} satisfies Record<string, MessageDescriptor>;
