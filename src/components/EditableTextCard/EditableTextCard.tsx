import { View } from "react-native";
import { ActionItem, buildThemedStyles, Card, Text, type TextProps } from "@/tessaline";

interface EditableTextCardProps extends Pick<TextProps, "maxLines"> {
	title: string;
	text?: string | null;
	/** Opens the screen where the text is written. */
	onEdit?: () => void;
}

/** A titled text, or only the title with a plus while there is none. */
export function EditableTextCard({ title, text, maxLines, onEdit }: EditableTextCardProps) {
	const styles = useStyles();
	return (
		<Card>
			<ActionItem title={title} actionIcon={text ? "longArrowRight" : "add"} onPress={onEdit} />
			{text ? (
				<View style={styles.text}>
					<Text maxLines={maxLines}>{text}</Text>
				</View>
			) : null}
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	text: {
		marginTop: -tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
}));
