import { View } from "react-native";
import { ActionItem, AutoLink, buildThemedStyles, Card, Text, type TextProps } from "@/tessaline";

interface EditableTextCardProps extends Pick<TextProps, "maxLines"> {
	title: string;
	text?: string | null;
	/** Turns addresses and numbers in the text into links. */
	linkable?: boolean;
	/** Opens the screen that edits the text. */
	onEdit?: () => void;
	testID?: string;
}

/** A text with its title. Without a text, only the title and a plus. */
export function EditableTextCard({
	title,
	text,
	linkable = false,
	maxLines,
	onEdit,
	testID,
}: EditableTextCardProps) {
	const styles = useStyles();
	return (
		<Card testID={testID}>
			<ActionItem title={title} actionIcon={text ? "longArrowRight" : "add"} onPress={onEdit} />
			{text ? (
				<View style={styles.text}>
					{linkable ? <AutoLink>{text}</AutoLink> : <Text maxLines={maxLines}>{text}</Text>}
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
