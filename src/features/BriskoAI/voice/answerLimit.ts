/** How long a lookup may take, in milliseconds: after more silence, the assistant seems to have gone. */
export const ANSWER_LIMIT = 10_000;
