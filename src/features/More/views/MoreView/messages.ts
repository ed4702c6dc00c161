export const messages = {
	title: { id: "features.More.views.MoreView.title", defaultMessage: "More" },
	editProfile: { id: "features.More.views.MoreView.editProfile", defaultMessage: "Profile" },
	companyDetails: {
		id: "features.More.views.MoreView.companyDetails",
		defaultMessage: "Company details",
	},
	manageTeam: { id: "features.More.views.MoreView.manageTeam", defaultMessage: "Manage team" },
	preferences: { id: "features.More.views.MoreView.preferences", defaultMessage: "Preferences" },
	support: { id: "features.More.views.MoreView.support", defaultMessage: "Support" },
	referFriend: { id: "features.More.views.MoreView.referFriend", defaultMessage: "Refer a friend" },
	about: { id: "features.More.views.MoreView.about", defaultMessage: "About" },
	receptionist: { id: "features.More.views.MoreView.receptionist", defaultMessage: "Receptionist" },
	switchFranchise: {
		id: "features.More.views.MoreView.switchFranchise",
		defaultMessage: "Switch franchise",
	},
	developerSettings: {
		id: "features.More.views.MoreView.developerSettings",
		defaultMessage: "Developer Settings",
	},
	briskoPayments: { id: "features.More.views.MoreView.briskoPayments", defaultMessage: "Payments" },
	briskoMoney: { id: "features.More.views.MoreView.briskoMoney", defaultMessage: "Money" },
	appsAndIntegrations: {
		id: "features.More.views.MoreView.appsAndIntegrations",
		defaultMessage: "Apps & integrations",
	},
	marketingSuite: {
		id: "features.More.views.MoreView.marketingSuite",
		defaultMessage: "Marketing",
	},
	productUpdates: {
		id: "features.More.views.MoreView.productUpdates",
		defaultMessage: "Product updates",
	},
	logout: { id: "features.More.views.MoreView.logout", defaultMessage: "Logout" },
	logoutAlertTitle: {
		id: "features.More.views.MoreView.logoutAlertTitle",
		defaultMessage: "Logout?",
	},
	logoutAlertDescription: {
		id: "features.More.views.MoreView.logoutAlertDescription",
		defaultMessage: "You will be returned to the login screen",
	},
	logoutAlertCancel: {
		id: "features.More.views.MoreView.logoutAlertCancel",
		defaultMessage: "Cancel",
	},
	logoutAlertLogout: {
		id: "features.More.views.MoreView.logoutAlertLogout",
		defaultMessage: "Logout",
	},
	needsNetworkLabelText: {
		id: "features.More.views.MoreView.needsNetwork",
		defaultMessage: "Needs the internet",
	},
	actionRequiredLabelText: {
		id: "features.More.views.MoreView.actionRequired",
		defaultMessage: "Action required",
	},
	defaultErrorMessage: {
		id: "features.More.views.MoreView.defaultErrorMessage",
		defaultMessage: "Something went wrong. Please try again.",
	},
};
