import type { MessageDescriptor } from "react-intl";

const id = "components.SharedText";

export const messages = {
	changed: {
		id: `${id}.changed`,
		defaultMessage: "Somebody else has changed this text in the meantime. It now reads:",
	},
	deleted: {
		id: `${id}.deleted`,
		defaultMessage: "Somebody else has deleted this text in the meantime.",
	},
	replacedTitle: {
		id: `${id}.replacedTitle`,
		defaultMessage: "Somebody else saved this text at the same moment",
	},
	replaced: {
		id: `${id}.replaced`,
		defaultMessage: "It now reads:\n“{theirs}”\n\nYours was:\n“{mine}”",
	},
	copyMine: { id: `${id}.copyMine`, defaultMessage: "Copy Mine" },
	saveMine: { id: `${id}.saveMine`, defaultMessage: "Save mine" },
	useTheirs: { id: `${id}.useTheirs`, defaultMessage: "Use theirs" },
	useBoth: { id: `${id}.useBoth`, defaultMessage: "Use both" },
} satisfies Record<string, MessageDescriptor>;
