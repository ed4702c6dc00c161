import type { Domain } from "../../core/types";

/** Everything is off until a test or a developer turns it on: see `flags` in README.md. */
export const query: Domain["query"] = {
	flags: ({ flagNames }, { business }) => ({
		nodes: flagNames.map((name: string) => ({
			name,
			status: business.settings.flags?.[name] ?? "off",
		})),
	}),
	experiments: ({ experimentNames }, { business }) => ({
		nodes: experimentNames.map((name: string) => ({
			name,
			variation: business.settings.experiments?.[name] ?? "off",
		})),
	}),
};
