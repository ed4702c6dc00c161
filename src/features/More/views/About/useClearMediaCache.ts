import { useState } from "react";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useFileUploadManagerRef } from "@/providers/FileUpload";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { showToast } from "@/tessaline";
import { recordError, recordLog } from "@/utils/logging";
import { deleteUnusedFiles } from "@/utils/unusedFiles";
import { messages } from "./messages";

const MOBILE_UPLOAD_DD_LOG_EVENT_NAME = "Mobile Upload Debug Logs";
const BYTES_PER_MEGABYTE = 1_048_576;

/** Deletes the copies of photos that nothing on the phone needs any more. */
export function useClearMediaCache() {
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	const isLoggingEnabled = flagEnabled(FLAGS.MobileUploadTelemetries);
	const uploadManager = useFileUploadManagerRef();
	const [isCleared, setIsCleared] = useState(false);
	const [clearMediaCache, isClearing] = useOneAtATime(async () => {
		try {
			// A text is enough: a file is kept if its name occurs in it.
			const otherReferences = JSON.stringify(uploadManager.getSnapshot().context.managedFiles);
			const { deletedCount, totalSize } = await deleteUnusedFiles({ otherReferences });
			if (isLoggingEnabled)
				recordLog(MOBILE_UPLOAD_DD_LOG_EVENT_NAME, {
					attachmentsCacheFileDeleteCount: deletedCount,
					attachmentsCacheFileDeleteSizeMB: totalSize / BYTES_PER_MEGABYTE,
				});
			setIsCleared(true);
		} catch (error) {
			recordError(`${MOBILE_UPLOAD_DD_LOG_EVENT_NAME}, cache delete error: ${error}`);
			showToast({ message: formatMessage(messages.clearingFailed), bottomTabsVisible: true });
		}
	});
	return { clearMediaCache, isClearing, isCleared };
}
