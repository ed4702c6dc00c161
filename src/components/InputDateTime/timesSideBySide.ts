import { StyleSheet } from "react-native";
import { scaleLength, tokens } from "@/tessaline";

/** Start and end in a row. If a time would wrap, the end moves below the start. */
export const timesSideBySide = StyleSheet.create({
	row: { flexDirection: "row", flexWrap: "wrap", gap: tokens["space-slim"] },
	column: {
		flexGrow: 1,
		flexShrink: 1,
		flexBasis: scaleLength(115),
		gap: tokens["space-smaller"],
	},
});
