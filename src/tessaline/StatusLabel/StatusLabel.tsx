import { View } from "react-native";
import { Text } from "../Text";
import { buildThemedStyles, getColor, useTessalineTheme } from "../theme";
import type { StatusLabelProps } from "./types";

const useStyles = buildThemedStyles((tokens) => {
	const squareSize = tokens["space-base"] - tokens["space-smaller"];
	return {
		end: { flexDirection: "row", justifyContent: "flex-end" },
		start: { flexDirection: "row-reverse", justifyContent: "flex-end" },
		text: { flexShrink: 1 },
		gap: { width: tokens["space-small"] },
		square: {
			width: squareSize,
			height: squareSize,
			borderRadius: 3,
			marginTop: tokens["space-smallest"] + tokens["space-minuscule"],
		},
	};
});

/** A status, always shown as both text and colour. */
export function StatusLabel({ text, status = "success", alignment = "end" }: StatusLabelProps) {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	return (
		<View style={styles[alignment]}>
			<View style={styles.text}>
				<Text level="textSupporting" variation="subdued" align={alignment}>
					{text}
				</Text>
			</View>
			<View style={styles.gap} />
			<View
				testID={`${status}LabelIcon`}
				style={[styles.square, { backgroundColor: getColor(tokens, status) }]}
			/>
		</View>
	);
}
