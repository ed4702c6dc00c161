import { View } from "react-native";
import { buildThemedStyles, Link, Text } from "@/tessaline";
import { SUPPORT_EMAIL } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";

/** A text that ends with whom to write to. */
export function SupportLine({ text }: { text: string }) {
	const styles = useStyles();
	return (
		<View style={styles.lines}>
			<Text align="center">{text.trim()}</Text>
			<Text align="center">
				<Link onPress={() => void openExternalUrl({ url: `mailto:${SUPPORT_EMAIL}` })}>
					{SUPPORT_EMAIL}
				</Link>
			</Text>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ lines: { alignItems: "center" } }));
