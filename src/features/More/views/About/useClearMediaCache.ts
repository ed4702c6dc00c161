import { useState } from "react";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { cacheCleaner } from "@/platform/cacheCleaner";
import { openRecords } from "@/platform/records";
import { useFileUploadManagerRef } from "@/providers/FileUpload";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { showToast } from "@/tessaline";
import { recordError, recordLog } from "@/utils/logging";
import { storage } from "@/utils/storage";
import { messages } from "./messages";

const MOBILE_UPLOAD_DD_LOG_EVENT_NAME = "Mobile Upload Debug Logs";
const MEGABYTE = 1_048_576;

/**
 * Everything that waits on the phone, as one text: drafts, queued forms and uploads. Whatever file they
 * name, they name it by its file name; no other copy of a photo may exist.
 */
async function everythingWaiting(): Promise<string> {
	const records = await Promise.all(
		["fileUpload", "formSubmission"].map((name) => openRecords(name).load()),
	);
	// Nobody knows which photos that one needs.
	if (records.flat().includes(undefined)) throw new Error("A record can't be read");
	return [JSON.stringify(records), ...storage.getAllKeys().map(storage.readString)].join("\n");
}

/** Deletes the copies of photos that nothing on the phone needs any more. */
export function useClearMediaCache() {
	const { formatMessage } = useIntl();
	const isLogged = useFlags().flagEnabled(FLAGS.MobileUploadTelemetries);
	const uploads = useFileUploadManagerRef();
	const [isCleared, setIsCleared] = useState(false);
	const [clearMediaCache, isClearing] = useOneAtATime(async () => {
		try {
			const underWay = JSON.stringify(uploads.getSnapshot().context.managedFiles);
			const waiting = (await everythingWaiting()) + underWay;
			const { deletedCount, totalSize } = await cacheCleaner.clearImagePickerTempFiles((name) =>
				waiting.includes(name),
			);
			if (isLogged)
				recordLog(MOBILE_UPLOAD_DD_LOG_EVENT_NAME, {
					attachmentsCacheFileDeleteCount: deletedCount,
					attachmentsCacheFileDeleteSizeMB: totalSize / MEGABYTE,
				});
			setIsCleared(true);
		} catch (error) {
			recordError(`${MOBILE_UPLOAD_DD_LOG_EVENT_NAME}, cache delete error: ${error}`);
			showToast({ message: formatMessage(messages.clearingFailed), bottomTabsVisible: true });
		}
	});
	return { clearMediaCache, isClearing, isCleared };
}
