export const messages = {
	logout: { id: "navigation.logout", defaultMessage: "Logout" },
	home: { id: "navigation.components.home", defaultMessage: "Home" },
	schedule: { id: "navigation.components.schedule", defaultMessage: "Schedule" },
	timeSheet: { id: "navigation.components.timeSheet", defaultMessage: "Timesheet" },
	search: { id: "navigation.components.search", defaultMessage: "Search" },
	clients: { id: "navigation.components.clients", defaultMessage: "Clients" },
	quotes: { id: "navigation.components.quote", defaultMessage: "Quotes" },
	jobs: { id: "navigation.components.job", defaultMessage: "Jobs" },
	invoices: { id: "navigation.components.invoice", defaultMessage: "Invoices" },
	more: { id: "navigation.components.more", defaultMessage: "More" },
	posHome: {
		id: "navigation.components.hooks.usePOSBottomTabs.navigation.posHome",
		defaultMessage: "Home",
	},
	posClients: {
		id: "navigation.components.hooks.usePOSBottomTabs.navigation.posClients",
		defaultMessage: "Clients",
	},
	posPayments: {
		id: "navigation.components.hooks.usePOSBottomTabs.navigation.posPayments",
		defaultMessage: "Payments",
	},
};
