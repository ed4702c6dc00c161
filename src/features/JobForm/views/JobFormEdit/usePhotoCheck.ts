import { useState } from "react";
import { useIntl } from "react-intl";
import { useAsyncJobFormSubmissionsSplit } from "@/components/CustomForm";
import { alerts } from "@/platform/alerts";
import { StatusCode, useFileUploadManagerRef } from "@/providers/FileUpload";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { isDeviceOnline } from "@/utils/network";
import {
	type NextNavigationPage,
	NextNavigationPages,
} from "../../components/JobFormEditSubmitButton";
import { messages } from "./messages";

const isFailed = (status: StatusCode) => status === StatusCode.Failed;
const isUploading = (status: StatusCode) => status <= StatusCode.InProgress;

/** Decides whether a job form can be saved with the photos that it has, and tells the user if it can't. */
export function usePhotoCheck(uploadOriginFormId: string) {
	const { formatMessage } = useIntl();
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const hasPhotoQueue = useFlags().flagEnabled(FLAGS.JobFormWithImageRetry);
	const uploads = useFileUploadManagerRef();
	const [isUploadStatusVisible, setIsUploadStatusVisible] = useState(false);

	function findPhotoIds(hasStatus: (status: StatusCode) => boolean): string[] {
		const { managedFiles } = uploads.getSnapshot().context;
		const photos = managedFiles.filter(({ origin }) => origin?.formId === uploadOriginFormId);
		return photos
			.filter(({ fileUpload }) => hasStatus(fileUpload.status))
			.map(({ fileUpload }) => fileUpload.uuid);
	}

	const hasUploadingPhotos = () => findPhotoIds(isUploading).length > 0;

	function alertAboutFailedPhotos(): void {
		const sendForFailedPhotos = (type: "RETRY_UPLOAD" | "REMOVE_FILE") => {
			for (const uploadId of findPhotoIds(isFailed)) uploads.send({ type, uploadId });
		};
		alerts.alert(
			formatMessage(messages.imageUploadFailed),
			formatMessage(messages.imageUploadFailedDetail),
			[
				{
					text: formatMessage(messages.imageUploadFailedRetry),
					onPress: () => sendForFailedPhotos("RETRY_UPLOAD"),
				},
				{
					text: formatMessage(messages.imageUploadFailedRemove),
					style: "destructive",
					onPress: () => sendForFailedPhotos("REMOVE_FILE"),
				},
				{ text: formatMessage(messages.imageUploadFailedCancel), style: "cancel" },
			],
		);
	}

	const alertAboutUploadingPhotos = () =>
		alerts.alert(
			formatMessage(messages.imageUploadInProgress),
			formatMessage(messages.imageUploadInProgressDetail),
			[{ text: formatMessage(messages.ok) }],
		);

	function canSave(nextPage: NextNavigationPage): boolean {
		const hasFailedPhotos = findPhotoIds(isFailed).length > 0;
		if (isQueued && hasFailedPhotos) {
			alertAboutFailedPhotos();
			return false;
		}
		// A queued form waits for its photos itself. Only its document can't be created without them.
		const canWaitForPhotos = isQueued && nextPage === NextNavigationPages.VisitPage;
		if (canWaitForPhotos || !isDeviceOnline()) return true;
		if (!hasFailedPhotos && !hasUploadingPhotos()) return true;

		setIsUploadStatusVisible(true);
		if (hasPhotoQueue && hasUploadingPhotos()) alertAboutUploadingPhotos();
		return false;
	}

	return {
		canSave,
		hasUploadingPhotos,
		/** The user has tried to save before all photos were uploaded. */
		isUploadStatusVisible,
		hideUploadStatus: () => setIsUploadStatusVisible(false),
	};
}
