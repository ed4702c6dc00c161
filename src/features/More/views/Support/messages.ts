const id = "features.More.views.Support";

export const messages = {
	supportHeader: { id: `${id}.supportHeader`, defaultMessage: "Support" },
	supportChatTitle: { id: `${id}.supportChatTitle`, defaultMessage: "Support chat" },
	helpCentreTitle: { id: `${id}.helpCentreTitle`, defaultMessage: "Help Center" },
	videoTutorialsTitle: {
		id: `${id}.videoTutorialsTitle`,
		defaultMessage: "Brisko Help Center on YouTube",
	},
	supportChatMessage: {
		id: `${id}.supportChatMessage`,
		defaultMessage: "Get support from our team",
	},
	supportChatFailed: {
		id: `${id}.supportChatFailed`,
		defaultMessage: "The support chat can't be opened. Please try again.",
	},
	helpCentreMessage: {
		id: `${id}.helpCentreMessage`,
		defaultMessage: "Read articles about every feature in Brisko",
	},
	helpCentreMessagePOSPilot: {
		id: `${id}.helpCentreMessagePOSPilot`,
		defaultMessage: "Read articles about Tap to Pay and more Brisko features",
	},
	videoTutorialsMessage: {
		id: `${id}.videoTutorialsMessage`,
		defaultMessage: "View instructional Brisko videos on YouTube",
	},
	shareDeviceDiagnosticsTitle: {
		id: `${id}.shareDeviceDiagnosticsTitle`,
		defaultMessage: "Share device diagnostics",
	},
	shareDeviceDiagnosticsMessage: {
		id: `${id}.shareDeviceDiagnosticsMessage`,
		defaultMessage: "Copy device diagnostics to your clipboard to share with support",
	},
	shareScreenTitle: { id: `${id}.shareScreenTitle`, defaultMessage: "Share screen" },
	shareScreenMessage: {
		id: `${id}.shareScreenMessage`,
		defaultMessage: "Allow our support team to view your screen when troubleshooting",
	},
	shareScreenFailed: {
		id: `${id}.shareScreenFailed`,
		defaultMessage: "Screen sharing can't be started. Please try again.",
	},
	supportSessionStartedMessage: {
		id: `${id}.supportSessionStartedMessage`,
		defaultMessage: "A support agent can now request access to view your screen.",
	},
	endShareScreenTitle: { id: `${id}.endShareScreenTitle`, defaultMessage: "Stop screen share" },
	endShareScreenMessage: {
		id: `${id}.endShareScreenMessage`,
		defaultMessage: "End your screen sharing session",
	},
	copiedToClipboard: { id: `${id}.copiedToClipboard`, defaultMessage: "Copied to clipboard" },
};
