import isEqual from "fast-deep-equal";
import { type RefObject, useEffect, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { useIntl } from "react-intl";
import { StatusCode } from "@/providers/FileUpload";
import type { FormHandle } from "@/tessaline";
import { type AttachedFiles, isAttachmentUploadInProgress } from "./attached/attachedFiles";
import { messages } from "./messages";
import { isSelectingFiles, selectionEnded } from "./selectionProgress";

/** Without a status, the app's own queue uploads the file, and the save needn't wait for it. */
interface AwaitedFile {
	uuid: string;
	status?: StatusCode;
}

const getAddedFiles = ({ attachmentsToAdd }: Partial<AttachedFiles>) => attachmentsToAdd;

/**
 * For a form with files: without them it can't be saved, or they would be silently missing. A press on "Save" isn't
 * forgotten: the form is saved once they are there, unless the user has changed it since or a file was refused.
 */
export function useSaveAfterUploads<Values extends FieldValues>(
	form: RefObject<FormHandle<Values> | null>,
	getFiles: (values: Values) => readonly AwaitedFile[] | undefined = getAddedFiles,
) {
	const { formatMessage } = useIntl();
	const [isWaiting, setIsWaiting] = useState(false);
	const readFiles = (): readonly AwaitedFile[] => {
		if (!form.current) return [];
		return getFiles(form.current.getValues()) ?? [];
	};
	const isSelecting = () => form.current !== null && isSelectingFiles(form.current.control);
	const isBusy = () => isSelecting() || isAttachmentUploadInProgress(readFiles());

	// biome-ignore lint/correctness/useExhaustiveDependencies: only while it waits
	useEffect(() => {
		if (!isWaiting) return;
		const readFileIds = () => readFiles().map(({ uuid }) => uuid);
		/** The files to save. Undefined while some are still being selected. */
		let selectedIds = isSelecting() ? undefined : readFileIds();

		const saveWhenReady = () => {
			if (!selectedIds && !isSelecting()) selectedIds = readFileIds();
			const haveFilesChanged = selectedIds && !isEqual(selectedIds, readFileIds());
			if (haveFilesChanged) return stopWaiting();
			if (isBusy()) return;
			stopWaiting();
			const hasFailedFile = readFiles().some(({ status }) => status === StatusCode.Failed);
			if (!hasFailedFile) void form.current?.submit();
		};
		const stopWaiting = () => {
			selectionSubscription.unsubscribe();
			formSubscription?.unsubscribe();
			setIsWaiting(false);
		};
		const selectionSubscription = selectionEnded.subscribe(saveWhenReady);
		const formSubscription = form.current?.watch((_values, { type }) => {
			const isUsersChange = type === "change";
			if (isUsersChange) stopWaiting();
			else saveWhenReady();
		});
		saveWhenReady();
		return stopWaiting;
	}, [isWaiting]);

	return {
		/** Call it when "Save" is pressed. If it returns false, the form is saved later. */
		isReadyToSave(): boolean {
			const isReady = !isBusy();
			setIsWaiting(!isReady);
			return isReady;
		},
		bannerErrors: isWaiting
			? {
					bannerError: {
						title: formatMessage(messages.uploadInProgress),
						messages: [formatMessage(messages.savedWithFiles)],
					},
				}
			: undefined,
	};
}
