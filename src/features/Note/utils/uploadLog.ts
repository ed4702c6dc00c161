import type { FileUpload } from "@/providers/FileUpload";

let lastUploadStartedAt = 0;

/** Called when any upload starts. With several, times count from the latest. */
export function markUploadStart(): void {
	lastUploadStartedAt = Date.now();
}

/** One field for each property of the upload, and for each property of an object in it. */
function toLogFields(upload: FileUpload, tag: "Success" | "Failure"): Record<string, unknown> {
	const { cancel, ...uploadData } = upload;
	const logFields: Record<string, unknown> = {};
	for (const [name, value] of Object.entries(uploadData)) {
		const fieldName = `attachmentsUpload${tag}_${name}`;
		if (typeof value !== "object" || value === null) {
			logFields[fieldName] = value;
			continue;
		}
		for (const [innerName, innerValue] of Object.entries(value))
			logFields[`${fieldName}_${innerName}`] = innerValue;
	}
	return logFields;
}

/** The log fields of one upload. */
export function generateDatadogLogPayload(upload: FileUpload, succeeded = true) {
	return {
		...toLogFields(upload, succeeded ? "Success" : "Failure"),
		attachmentsUploadTimeSpent: Date.now() - lastUploadStartedAt,
	};
}
