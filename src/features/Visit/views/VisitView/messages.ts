import type { MessageDescriptor } from "react-intl";

const view = "features.Visit.views.VisitView";

export const messages = {
	visitTabTitle: { id: `${view}.visitTabTitle`, defaultMessage: "Visit" },
	detailsTabTitle: { id: `${view}.detailsTabTitle`, defaultMessage: "Details" },
	notesTabTitle: { id: `${view}.notesTabTitle`, defaultMessage: "Notes" },
	filesTabTitle: { id: `${view}.filesTabTitle`, defaultMessage: "Files" },
	loadingA11yLabel: { id: `${view}.loadingA11yLabel`, defaultMessage: "loading" },
	noNotes: {
		id: `${view}.components.NotesTab.noNotes`,
		defaultMessage: "This visit has no notes",
	},
} satisfies Record<string, MessageDescriptor>;
