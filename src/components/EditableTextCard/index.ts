export { EditableTextCard } from "./EditableTextCard";
