/** How long a lookup may take, in milliseconds: after more silence, the assistant seems to have gone. */
export const LOOKUP_TIMEOUT_MS = 10_000;
