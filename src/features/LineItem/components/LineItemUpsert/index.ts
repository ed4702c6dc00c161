export { LineItemUpsert } from "./LineItemUpsert";
export type {
	EditableLineItem,
	ImageAttributes,
	SubmittedLineItem,
} from "./lineItemValues";
export { messages as lineItemUpsertMessages } from "./messages";
