export { LineItemUpsert } from "./LineItemUpsert";
export type {
	EditableLineItem,
	ImageAttributes,
	StoredImage,
	SubmittedLineItem,
	UploadedImage,
} from "./lineItemValues";
export { messages as lineItemUpsertMessages } from "./messages";
