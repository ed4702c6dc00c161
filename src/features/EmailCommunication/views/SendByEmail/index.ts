/*
 * Exports the loader wrapped with the names of its needed parameters.
 */
import { needsParams } from "@/components/NeedsParams";
import { SendByEmailLoader } from "./SendByEmailLoader";

export const SendByEmail = needsParams(
	["attachmentId", "clientId", "emailType"],
	SendByEmailLoader,
);
