import { defineMessages } from "react-intl";

export const pciComplianceMessages = defineMessages({
	pciComplianceValidation: {
		id: "utils.pciCompliance.pciCompliance.pciComplianceValidation",
		defaultMessage: "Payment card information cannot be entered here",
	},
});
