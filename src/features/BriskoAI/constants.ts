export const API_PATH_FOR_OPENAI_EPHEMERAL_KEY = "/voice_ai_disposable_key";
export const MODEL = "gpt-realtime-2025-08-28";
const MAX_INPUT_TOKENS = 28_672;
/** From this many tokens on, the service drops the oldest part of a conversation. */
export const TOKEN_TRUNCATION_THRESHOLD = 0.9 * MAX_INPUT_TOKENS;

/** The record types that answers can link to, as `briskoObject:Client:MTI=`. */
export const KNOWN_OBJECT_TYPES = [
	"Client",
	"Invoice",
	"Quote",
	"WorkOrder",
	"WorkRequest",
	"Visit",
] as const;
export const BRISKO_OBJECT_PREFIX = "briskoObject";

/** The kinds of messages in a conversation. */
export const MessageType = {
	ERROR: "error",
	PARTIAL_RESPONSE: "partial_response",
	REQUEST: "request",
	RESPONSE: "response",
	SYSTEM: "system",
	LOADING: "loading",
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];
