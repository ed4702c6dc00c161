import type { Domain } from "../../core/types";

export const fields: Domain["fields"] = { Event: { isComplete: () => false } };
