export const API_PATH_FOR_OPENAI_EPHEMERAL_KEY = "/voice_ai_disposable_key";
export const MODEL = "gpt-realtime-2025-08-28";
const MAX_INPUT_TOKENS = 28_672;
/** From here on the oldest part of a conversation is left out. */
export const TOKEN_TRUNCATION_THRESHOLD = 0.9 * MAX_INPUT_TOKENS;

/** Records that the assistant's answers can lead to, as `briskoObject:Client:MTI=`. */
export const KNOWN_OBJECT_TYPES = [
	"Client",
	"Invoice",
	"Quote",
	"WorkOrder",
	"WorkRequest",
	"Visit",
] as const;
export const BRISKO_OBJECT_PREFIX = "briskoObject";

/** What a conversation consists of. */
export const MessageType = {
	ERROR: "error",
	PARTIAL_RESPONSE: "partial_response",
	REQUEST: "request",
	RESPONSE: "response",
	SYSTEM: "system",
	LOADING: "loading",
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];
