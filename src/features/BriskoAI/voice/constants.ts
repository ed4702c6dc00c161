export const AI_VOICE_NAME = "shimmer";
export const AUDIO_TRANSCRIPTION_MODEL = "gpt-4o-transcribe";

/** These logs contain whole conversations: they are for developers, and off by default. */
export const ENABLE_RTC_CLIENT_DEBUG_LOGGING = false;
export const ENABLE_FORM_TOOL_DEBUG_LOGGING = false;
export const ENABLE_SPEAKING_STATE_MANAGER_DEBUG_LOGGING = false;

/** The share of good moments in which the assistant asks for feedback. */
export const USER_FEEDBACK_PROBABILITY = 0.01;
export const USER_FEEDBACK_PROMPT_TEXT =
	"Now is a good moment to politely ask the user if they would like to leave feedback about their experience.";
