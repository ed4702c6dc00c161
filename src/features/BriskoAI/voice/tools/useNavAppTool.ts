/*
 * Lets the model open an address in one of the supported maps apps. The handler checks the address
 * first and the app second, and answers with an error that the model can act on, before anything
 * is opened.
 */
import { MapApp, openMapURL } from "@/components/AddressOptions/mapApps";
import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { buildToolError, toNonEmptyText, useTool } from "./useTool";

/**
 * Used for the model's description and for the check in the handler, so both name the same apps.
 * Typed as strings so that `includes` accepts whatever the model sends.
 */
const SUPPORTED_MAPS_APPS: readonly string[] = [MapApp.AppleMaps, MapApp.GoogleMaps, MapApp.Waze];

const navAppDefinition: ToolDefinition = {
	name: TOOL_NAMES.NAVIGATE_APP_TOOL_NAME,
	description: [
		"Open the user's maps app to a specific address.",
		`The user can choose the maps app from this list: ${SUPPORTED_MAPS_APPS.join(", ")}.`,
		"Addresses can be found with the user's clients, visits or requests.",
		"With the context of a visit, use the visit's address; of a request, the request's address; of a client, the client's property address and not the billing address.",
		"When unsure of the address, ask the user.",
		`The address must be used to navigate. Without it, a search or query must be made through the ${TOOL_NAMES.DELEGATE_TOOL_NAME} tool.`,
		"Do not use the array index, a placeholder id or made-up numbers as the address.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			address: { type: "string", description: "The address to navigate to" },
			mapsApp: { type: "string", description: "The maps app to use to navigate to the address" },
		},
		required: ["address", "mapsApp"],
	},
};

export function useNavAppTool(): void {
	useTool(navAppDefinition, ({ address, mapsApp }) => {
		const destination = toNonEmptyText(address);
		if (!destination) return buildToolError("Missing the address to navigate to");
		const app = toNonEmptyText(mapsApp);
		// The schema has no enum for the app, so the model can send any text. It must match an
		// entry exactly, including upper and lower case.
		if (!app || !SUPPORTED_MAPS_APPS.includes(app))
			return buildToolError(`Invalid maps app: ${mapsApp}`);
		// The result isn't looked at: `ok` means that the app was asked to open.
		openMapURL(app, destination);
		return { ok: true };
	});
}
