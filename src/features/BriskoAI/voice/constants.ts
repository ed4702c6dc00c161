export const AI_VOICE_NAME = "shimmer";
export const AUDIO_TRANSCRIPTION_MODEL = "gpt-4o-transcribe";

/** Their lines hold whole conversations: they are for those who build the app, and off until needed. */
export const ENABLE_RTC_CLIENT_DEBUG_LOGGING = false;
export const ENABLE_FORM_TOOL_DEBUG_LOGGING = false;
export const ENABLE_SPEAKING_STATE_MANAGER_DEBUG_LOGGING = false;

/** How often a good moment to ask for feedback is used. */
export const USER_FEEDBACK_PROBABILITY = 0.01;
export const USER_FEEDBACK_PROMPT_TEXT =
	"Now is a good moment to politely ask the user if they would like to leave feedback about their experience.";
