import type { ConfigValue, RemoteConfigService } from "./types";

/** Converts the values to the types that the app asks for. */
export function createValueReaders(
	readValues: () => Record<string, ConfigValue>,
): Pick<RemoteConfigService, "readString" | "readBoolean" | "readNumber" | "readAll"> {
	return {
		readString: (key) => String(readValues()[key] ?? ""),
		readBoolean: (key) => /^(1|true|t|yes|y|on)$/i.test(String(readValues()[key] ?? "")),
		readNumber: (key) => Number(readValues()[key] ?? 0) || 0,
		readAll: readValues,
	};
}
