import type { ConfigValue, RemoteConfigService } from "./types";

/** Converts the values to the types that the app asks for. */
export function reading(
	values: () => Record<string, ConfigValue>,
): Pick<RemoteConfigService, "readString" | "readBoolean" | "readNumber" | "readAll"> {
	return {
		readString: (key) => String(values()[key] ?? ""),
		readBoolean: (key) => /^(1|true|t|yes|y|on)$/i.test(String(values()[key] ?? "")),
		readNumber: (key) => Number(values()[key] ?? 0) || 0,
		readAll: values,
	};
}
