import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.hooks";

export const messages = {
	changedTitle: {
		id: `${id}.changedTitle`,
		defaultMessage: "Somebody else has answered “{question}” too",
	},
	theirs: { id: `${id}.theirs`, defaultMessage: "{by}: {answer}" },
	now: { id: `${id}.now`, defaultMessage: "Now: {answer}" },
	mine: { id: `${id}.mine`, defaultMessage: "You: {answer}" },
	changedFile: {
		id: `${id}.changedFile`,
		defaultMessage: "The form has another one now, or yours was removed.",
	},
	keepTheirs: { id: `${id}.keepTheirs`, defaultMessage: "Keep Theirs" },
	useMine: { id: `${id}.useMine`, defaultMessage: "Use Mine" },
	keepBoth: { id: `${id}.keepBoth`, defaultMessage: "Keep Both" },
	yes: { id: `${id}.yes`, defaultMessage: "Yes" },
	no: { id: `${id}.no`, defaultMessage: "No" },
	nothing: { id: `${id}.nothing`, defaultMessage: "no answer" },
} satisfies Record<string, MessageDescriptor>;
