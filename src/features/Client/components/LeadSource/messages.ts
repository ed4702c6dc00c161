const field = "features.Client.components.LeadSource";
const action = "features.Client.components.LeadSourceAction.addLeadSource.button";

export const messages = {
	leadSourceAddButton: { id: `${field}.leadSourceAddButton`, defaultMessage: "Add Lead Source" },
	selectSourceLabel: { id: `${field}.selectSourceLabel`, defaultMessage: "Lead source" },
	referralAddTitle: { id: `${field}.Referral.referralAddTitle`, defaultMessage: "Referred by" },
	actionLabel: { id: `${action}.actionLabel`, defaultMessage: "Add Lead Source" },
	actionTitle: { id: `${action}.actionItem.title`, defaultMessage: "Lead source" },
};
