import { useMemo } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import {
	type AddedFile,
	isAttachmentUploadInProgress,
	useRestoredFiles,
} from "@/components/InputFile";
import type { ExpenseValues } from "../../components";

/**
 * The receipt of the form around it. It is a field as all others are: phones end the app behind their
 * camera, and the draft brings it back.
 */
export function useReceiptStateAndHandlers() {
	const { getValues, setValue } = useFormContext<ExpenseValues>();
	const receiptFile = useWatch<ExpenseValues, "receiptFile">({ name: "receiptFile" });
	const all = useMemo(() => (receiptFile ? [receiptFile] : []), [receiptFile]);

	const write = (file: AddedFile | undefined) =>
		setValue("receiptFile", file, { shouldDirty: true });
	/** Of a receipt that was removed meanwhile nobody wants to hear. */
	const report = (file: AddedFile) => {
		if (getValues("receiptFile")?.uuid === file.uuid) write(file);
	};
	const { knowFile, uploadAgain, restoredFiles, lostFiles } = useRestoredFiles(all, (update) => {
		const current = getValues("receiptFile");
		write(update(current ? [current] : [])[0]);
	});
	return {
		receiptFile,
		isReceiptUploading: isAttachmentUploadInProgress(all),
		restoredFiles,
		lostFiles,
		onReceiptSelected(file: AddedFile) {
			knowFile(file);
			write(file);
		},
		onReceiptUploadStart: report,
		onReceiptUploadProgress: report,
		onReceiptUploadComplete: report,
		onReceiptFailure: report,
		onReceiptRemoved: () => write(undefined),
		onUploadAgain: uploadAgain,
	};
}
