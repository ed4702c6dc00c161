export const messages = {
	title: { id: "features.User.utils.title", defaultMessage: "Worker (Limited access)" },
	permissionViewScheduleAndComplete: {
		id: "features.User.utils.permissionViewScheduleAndComplete",
		defaultMessage: "View their schedule and mark work complete",
	},
	permissionViewClientDetailsAndAssigned: {
		id: "features.User.utils.permissionViewClientDetailsAndAssigned",
		defaultMessage: "View client details for their assigned work",
	},
	permissionViewRecordTime: {
		id: "features.User.utils.permissionViewRecordTime",
		defaultMessage: "View and record their time",
	},
	permissionViewEditNotes: {
		id: "features.User.utils.permissionViewEditNotes",
		defaultMessage: "View and edit notes",
	},
	permissionUnavailablePricingDetails: {
		id: "features.User.utils.permissionUnavailablePricingDetails",
		defaultMessage: "View pricing details",
	},
	permissionCantCollectPayment: {
		id: "features.User.utils.permissionCantCollectPayment",
		defaultMessage: "Collect payment",
	},
};
