import { View } from "react-native";
import { AutoLink, buildThemedStyles, Text } from "@/tessaline";
import { SUPPORT_EMAIL } from "@/utils/links";

/** A text that ends with whom to write to. */
export function SupportLine({ text }: { text: string }) {
	const styles = useStyles();
	return (
		<View style={styles.lines}>
			<Text align="center">{text.trim()}</Text>
			<AutoLink>{SUPPORT_EMAIL}</AutoLink>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ lines: { alignItems: "center" } }));
