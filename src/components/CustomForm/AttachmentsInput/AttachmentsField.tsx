import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";
import { AttachmentsInputOld } from "./AttachmentsInputOld";
import { QueuedAttachments } from "./QueuedAttachments";

export interface AttachmentsFieldProps {
	field: FormItemFields;
	name: string;
	label: string;
	/** Shows that a photo is missing. */
	showRequired: boolean;
}

/** A question that is answered with photos. */
export const AttachmentsField = ({
	fileUploadContextEnabled = false,
	...props
}: AttachmentsFieldProps & { fileUploadContextEnabled?: boolean }) =>
	fileUploadContextEnabled ? <QueuedAttachments {...props} /> : <AttachmentsInputOld {...props} />;
