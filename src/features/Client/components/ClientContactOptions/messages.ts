export const messages = {
	phoneContactA11YLabel: {
		id: "features.Client.views.ClientView.phoneContactA11yLabel",
		defaultMessage: "Phone Contact Icon",
	},
	smsContactA11YLabel: {
		id: "features.Client.views.ClientView.smsContactA11yLabel",
		defaultMessage: "SMS Contact Icon",
	},
};
