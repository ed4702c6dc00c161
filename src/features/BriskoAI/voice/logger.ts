import { ENABLE_RTC_CLIENT_DEBUG_LOGGING } from "./constants";

export class VoiceAILogger {
	constructor(
		private readonly prefix: string,
		private readonly enabled: boolean,
	) {}

	log(text: string, details?: unknown): void {
		// biome-ignore lint/suspicious/noConsole: for developers only
		if (__DEV__ && this.enabled) console.debug(`[${this.prefix}] ${text}`, details ?? "");
	}
}

export const loggerFactory = (
	prefix: string,
	enabled: boolean = ENABLE_RTC_CLIENT_DEBUG_LOGGING,
): VoiceAILogger => new VoiceAILogger(prefix, enabled);
