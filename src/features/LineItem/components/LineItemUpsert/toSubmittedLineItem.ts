import { finishedFiles } from "@/components/InputFile";
import { getNoonOfDay } from "@/utils/format";
import { buildImagePayload, type ImagePayloadOptions } from "./buildImagePayload";
import { type LineItemFormValues, readAmount, type SubmittedLineItem } from "./lineItemValues";

interface SubmissionOptions extends Omit<ImagePayloadOptions, "newImage" | "isSavedImageRemoved"> {
	timeZone: string;
}

/** What the form submits for its values. */
export function toSubmittedLineItem(
	{ date, attachmentsToAdd, attachmentsToDelete, ...otherValues }: LineItemFormValues,
	{ timeZone, ...imageOptions }: SubmissionOptions,
): SubmittedLineItem {
	const [newImage] = finishedFiles({ attachmentsToAdd });
	return {
		...otherValues,
		date: date instanceof Date ? getNoonOfDay(date, timeZone) : date,
		name: otherValues.name.trim(),
		unitPrice: readAmount(otherValues.unitPrice) ?? 0,
		image: buildImagePayload({
			...imageOptions,
			newImage,
			isSavedImageRemoved: attachmentsToDelete.length > 0,
		}),
	};
}

/** The names of the submitted fields that the user has changed. The file input's fields are submitted as `image`. */
export const getSubmittedFieldNames = (changes: object): string[] =>
	Object.keys(changes).map((name) => (name.startsWith("attachments") ? "image" : name));
