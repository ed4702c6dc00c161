export { NotesListViewLoader as NotesListView } from "./NotesListViewLoader";
