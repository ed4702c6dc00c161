export const messages = {
	lineItemOneName: {
		id: "hooks.useSampleData.sampleData.lineItemOneName",
		defaultMessage: "Service Package",
	},
	lineItemOneDescription: {
		id: "hooks.useSampleData.sampleData.lineItemOneDescription",
		defaultMessage:
			"This package includes our inspection fees, diagnosis and consultation fees as well as labor charges for the service",
	},
	lineItemTwoName: {
		id: "hooks.useSampleData.sampleData.lineItemTwoName",
		defaultMessage: "Extended Warranty",
	},
	lineItemTwoDescription: {
		id: "hooks.useSampleData.sampleData.lineItemTwoDescription",
		defaultMessage: "Charges for providing extended warranty coverage on the service completed",
	},
	lineItemThreeName: {
		id: "hooks.useSampleData.sampleData.lineItemThreeName",
		defaultMessage: "Basic Warranty",
	},
	lineItemThreeDescription: {
		id: "hooks.useSampleData.sampleData.lineItemThreeDescription",
		defaultMessage: "Charges for providing basic warranty coverage on the service completed",
	},
};
