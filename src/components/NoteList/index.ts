export { extractNoteDetails } from "./extractNoteDetails";
export { NoteCard } from "./NoteCard";
export { NoteList } from "./NoteList";
export {
	getNoteTypeFromObjectViewType,
	type HandleNoteError,
	type Note,
	NoteType,
	noteRights,
	type ObjectViewContext,
	ObjectViewType,
} from "./types";
