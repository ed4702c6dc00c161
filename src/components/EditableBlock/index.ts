export { EditableBlock } from "./EditableBlock";
