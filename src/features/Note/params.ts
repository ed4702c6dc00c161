import type { HandleNoteError, NoteType, ObjectViewContext } from "@/components/NoteList";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		NoteUpsert: {
			/** The record whose screen shows the notes. */
			objectViewContext: ObjectViewContext;
			/** The type of the note that is written or edited. */
			noteType: NoteType;
			/** The note to edit; absent for a new one. */
			noteId?: string;
			handleNoteError: HandleNoteError;
			autoOpenCamera?: boolean;
		};
		NotesListView: {
			objectViewContext: ObjectViewContext;
			handleNoteError: HandleNoteError;
			/** Each new value refetches the notes. */
			_refresh?: number;
		};
	}
}
