const id = "features.SignUp.views.BusinessGoal" as const;
const content = `${id}.components` as const;

export const messages = {
	finishButtonLabel: { id: `${id}.finishButtonLabel`, defaultMessage: "Next" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Company profile cannot be saved.",
	},
	businessGoalError: {
		id: `${id}.businessGoalError`,
		defaultMessage: "Please tell us your top priority.",
	},
	businessPriorityTitle: {
		id: `${content}.businessPriorityTitle`,
		defaultMessage: "Select your business priority",
	},
	goalRunEfficiently: {
		id: `${content}.goalRunEfficiently`,
		defaultMessage: "Run more efficiently",
	},
	goalRunEfficientlyInfo: {
		id: `${content}.goalRunEfficientlyInfo`,
		defaultMessage: "Reclaim time with a streamlined schedule and workflow",
	},
	goalGetMoreCustomers: {
		id: `${content}.goalGetMoreCustomers`,
		defaultMessage: "Get more customers",
	},
	goalGetMoreCustomersInfo: {
		id: `${content}.goalGetMoreCustomersInfo`,
		defaultMessage: "Attract and convert more leads with less effort",
	},
};
