import { recordErrorLog, recordLog } from "@/utils/logging";

type Details = Record<string, unknown>;

function serializeDetails(details: unknown): string {
	const value =
		details instanceof Error ? { message: details.message, name: details.name } : details;
	try {
		return JSON.stringify(value) ?? String(value);
	} catch {
		return "[Could not serialize data]";
	}
}

const isEmpty = (details: unknown) =>
	!details ||
	(typeof details === "object" && !(details instanceof Error) && Object.keys(details).length === 0);

/** Logs what goes wrong in a spoken conversation, but never what was said. */
export const voiceTelemetry = {
	recordError(message: string, details?: unknown): void {
		recordErrorLog(
			`[VoiceAI] ${message}${isEmpty(details) ? "" : `: ${serializeDetails(details)}`}`,
		);
	},
	recordLog(message: string, details?: Details): void {
		recordLog(`[VoiceAI] ${message}`, details);
	},
	recordTokenTruncationEvent(details: Details): void {
		recordLog("[VoiceAI] Token truncation detected", details);
	},
};

export type VoiceTelemetry = typeof voiceTelemetry;
