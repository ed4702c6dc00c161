import { View } from "react-native";
import { Content } from "../Content";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import type { TextListProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	list: { width: "100%" },
	row: { flexDirection: "row", paddingStart: tokens["space-small"] },
	text: { flex: 1, paddingStart: tokens["space-small"] },
}));

export function TextList({
	items,
	level = "text",
	emphasis,
	spacing = "none",
	childSpacing = "none",
}: TextListProps) {
	const styles = useStyles();
	if (!items) return null;
	return (
		<View style={styles.list}>
			<Content spacing={spacing} childSpacing={childSpacing}>
				{items.map((item, index) => (
					<View key={index} style={styles.row}>
						<Text level={level} emphasis={emphasis} hideFromScreenReader>
							•
						</Text>
						<View style={styles.text}>
							<Text level={level} emphasis={emphasis}>
								{item}
							</Text>
						</View>
					</View>
				))}
			</Content>
		</View>
	);
}
