import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { recordErrorLog, recordLog } from "@/utils/logging";

const MOBILE_UPLOAD_DD_LOG_EVENT_NAME = "Mobile Upload Debug Logs";

/** Logs uploads and saves while lost files are investigated. */
export function useUploadDiagnostics() {
	const isOn = useFlags().flagEnabled(FLAGS.MobileUploadTelemetries);
	const write =
		(record: typeof recordLog) =>
		(what: string, details: Record<string, unknown>): void => {
			if (!isOn) return;
			record([MOBILE_UPLOAD_DD_LOG_EVENT_NAME, what].filter(Boolean).join(", "), details);
		};
	return { log: write(recordLog), logError: write(recordErrorLog) };
}
