/*
 * Lets the model start a phone call to a client. The handler builds a phone link from the number,
 * has `safeLink` check it, and opens it only if it passes. On iOS the `telprompt` scheme asks the
 * user before it dials; other platforms get the plain `tel` scheme. Each failure becomes an error
 * answer, so the model can tell the user.
 */
import { Platform } from "react-native";
import { links } from "@/platform/links";
import { safeLink } from "@/tessaline";
import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { buildToolError, toNonEmptyText, useTool } from "./useTool";

/**
 * Sent with the schema to show the model numbers with and without a country code, and with
 * different separators.
 */
const PHONE_NUMBER_EXAMPLES = [
	"+1234567890",
	"(212) 555-1212",
	"2125551212",
	"+1 (212) 555-1212",
	"212-555-1212",
	"+1 212-555-1212",
	"+44 7700 900123",
	"+447700900123",
	"+61 491 570 156",
	"+64 21 123 4567",
	"+64 211234567",
];

/** Only tells the model what a number looks like. `safeLink` does the checking. */
const PHONE_NUMBER_PATTERN =
	/^(?:(?:(?:(\+)?\d{1,3}[-. ]?)?\(?\d{3}\)?[-. ]?\d{3}[-. ]?\d{4})|(?:(\+)(?:9[976]\d|8[987530]\d|6[987]\d|5[90]\d|42\d|3[875]\d|2[98654321]\d|9[8543210]|8[6421]|6[6543210]|5[87654321]|4[987654310]|3[9643210]|2[70]|7|1)[-. ]?(?:\d[-. ]?){6,12}\d+))(?:[,;][0-9]+#?)?$/;

/**
 * The pattern is passed as its `source`, because a JSON schema holds a regular expression as text.
 * It guides the model, and the handler doesn't apply it.
 */
const phoneAppDefinition: ToolDefinition = {
	name: TOOL_NAMES.CALL_CLIENT_TOOL_NAME,
	description: [
		"Call a client's phone number using the phone app.",
		"IMPORTANT: Never hallucinate or fabricate phone numbers.",
		"The number must be obtained from the Client's `phones` array, using `normalizedPhoneNumber` when present (preferred) and else `friendly`.",
		"To use this tool:",
		"1. Ensure a Client object is present in context.",
		`2. If not, use the ${TOOL_NAMES.SCREEN_READER_TOOL_NAME} tool to see whether the current page has the client information.`,
		`3. As a final fallback, use the ${TOOL_NAMES.DELEGATE_TOOL_NAME} tool to search the API for the client.`,
		"When several numbers exist, the user must be asked which one to call.",
		"Error cases: without client data ask the user for clarification; with an empty phones array tell the user that no numbers are available.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			phoneNumber: {
				type: "string",
				description: "The client phone number to call",
				examples: PHONE_NUMBER_EXAMPLES,
				pattern: PHONE_NUMBER_PATTERN.source,
			},
		},
		required: ["phoneNumber"],
	},
};

export function usePhoneAppTool(): void {
	useTool(phoneAppDefinition, async ({ phoneNumber }) => {
		const number = toNonEmptyText(phoneNumber);
		// Without this check, a missing number would end up in the link as the text "undefined" or
		// "null".
		if (!number) return buildToolError("Missing the phone number to call");
		// Rejects codes such as *21*, which would redirect the phone's calls.
		const address = safeLink(`${Platform.OS === "ios" ? "telprompt" : "tel"}:${number}`);
		// Kept apart from the error below, so the model can tell a number that is no good from a
		// phone app that didn't open.
		if (!address) return buildToolError("This is no number that can be called");
		try {
			// Awaited so that a rejection reaches the `catch`. `ok` means that the link was
			// opened, not that the call was made.
			await links.openURL(address);
			return { ok: true };
		} catch {
			return buildToolError("Failed to open phone app");
		}
	});
}
