export { NoteUpsertLoader as NoteUpsert } from "./NoteUpsertLoader";
