import type { HandleNoteError, NoteType, ObjectViewContext } from "@/components/NoteList";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		NoteUpsert: {
			/** The object whose screen shows the notes. */
			objectViewContext: ObjectViewContext;
			/** What is written, or the kind of the note that is edited. */
			noteType: NoteType;
			/** The note to edit; a new one without it. */
			noteId?: string;
			handleNoteError: HandleNoteError;
			autoOpenCamera?: boolean;
		};
		NotesListView: {
			objectViewContext: ObjectViewContext;
			handleNoteError: HandleNoteError;
			/** Each new value fetches the notes anew. */
			_refresh?: number;
		};
	}
}
