export { EditableTextForm } from "./EditableTextForm";
