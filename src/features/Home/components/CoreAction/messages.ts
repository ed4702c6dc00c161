const id = "features.Home.components.CoreAction";

export const messages = {
	quoteCoreActionHeading: {
		id: `${id}.quoteCoreActionHeading`,
		defaultMessage: "Professional quotes that clients can instantly approve",
	},
	quoteCoreActionCtaLabel: {
		id: `${id}.quoteCoreActionCtaLabel`,
		defaultMessage: "Send Yourself a Quote",
	},
	invoiceCoreActionHeading: {
		id: `${id}.invoiceCoreActionHeading`,
		defaultMessage: "Easy-to-understand invoices that clients can pay online in seconds",
	},
	invoiceCoreActionCtaLabel: {
		id: `${id}.invoiceCoreActionCtaLabel`,
		defaultMessage: "Create an Invoice",
	},
	dismissButtonLabel: {
		id: `${id}.dismissButtonLabel`,
		defaultMessage: "Dismiss button",
	},
	appToWebHeading: {
		id: `${id}.AppToWebHomeCard.appToWebHeading`,
		defaultMessage: "Get the full Brisko experience on desktop",
	},
	appToWebDescription: {
		id: `${id}.AppToWebHomeCard.appToWebDescription`,
		defaultMessage:
			"Get a link to open Brisko on desktop and manage your entire workflow with ease",
	},
	appToWebBullet1: {
		id: `${id}.AppToWebHomeCard.appToWebBullet1`,
		defaultMessage: "Powerful, full-view scheduling",
	},
	appToWebBullet2: {
		id: `${id}.AppToWebHomeCard.appToWebBullet2`,
		defaultMessage: "Customizable online booking forms",
	},
	appToWebBullet3: {
		id: `${id}.AppToWebHomeCard.appToWebBullet3`,
		defaultMessage: "Automated quote and invoice follow-ups",
	},
	appToWebCtaLabel: {
		id: `${id}.AppToWebHomeCard.appToWebCtaLabel`,
		defaultMessage: "Get Desktop Link",
	},
	appToWebSentTitle: {
		id: `${id}.AppToWebHomeCard.appToWebSentTitle`,
		defaultMessage: "Desktop link sent",
	},
	appToWebSentDescriptionLine1: {
		id: `${id}.AppToWebHomeCard.appToWebSentDescriptionLine1`,
		defaultMessage: "Your desktop experience is ready",
	},
	appToWebSentDescriptionLine2: {
		id: `${id}.AppToWebHomeCard.appToWebSentDescriptionLine2`,
		defaultMessage:
			"Just open the link on your computer to jump into the full Brisko experience online",
	},
	sendFailed: {
		id: `${id}.AppToWebHomeCard.sendFailed`,
		defaultMessage: "Something went wrong. Please try again.",
	},
};
