export const pciComplianceMessages = {
	pciComplianceValidation: {
		id: "utils.pciCompliance.pciCompliance.pciComplianceValidation",
		defaultMessage: "Payment card information cannot be entered here",
	},
};
