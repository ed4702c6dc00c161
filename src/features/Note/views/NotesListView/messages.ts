import type { MessageDescriptor } from "react-intl";

export const messages = {
	viewHeader: { id: "features.Note.views.NotesListView.viewHeader", defaultMessage: "All notes" },
} satisfies Record<string, MessageDescriptor>;
