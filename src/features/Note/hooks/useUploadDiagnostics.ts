import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { recordErrorLog, recordLog } from "@/utils/logging";

const MOBILE_UPLOAD_DD_LOG_EVENT_NAME = "Mobile Upload Debug Logs";

const getLogTitle = (event: string): string =>
	event ? `${MOBILE_UPLOAD_DD_LOG_EVENT_NAME}, ${event}` : MOBILE_UPLOAD_DD_LOG_EVENT_NAME;

/** Logs uploads and saves while lost files are investigated. */
export function useUploadDiagnostics() {
	const isOn = useFlags().flagEnabled(FLAGS.MobileUploadTelemetries);
	return {
		log(event: string, details: Record<string, unknown>): void {
			if (isOn) recordLog(getLogTitle(event), details);
		},
		logError(event: string, details: Record<string, unknown>): void {
			if (isOn) recordErrorLog(getLogTitle(event), details);
		},
	};
}
