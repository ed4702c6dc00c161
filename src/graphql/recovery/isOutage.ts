import { outcomeOf } from "@/utils/network";

/** Whether a question failed for something that passes. A refusal stays one, however often it is asked for. */
export const isOutage = (error: unknown): boolean => outcomeOf(error) !== "refused";
