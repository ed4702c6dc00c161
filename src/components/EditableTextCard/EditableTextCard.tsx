import { View } from "react-native";
import { ActionItem, AutoLink, buildThemedStyles, Card, Text, type TextProps } from "@/tessaline";

interface EditableTextCardProps extends Pick<TextProps, "maxLines"> {
	title: string;
	text?: string | null;
	/** Addresses and numbers in the text become links. */
	linkable?: boolean;
	/** Opens the screen where the text is written. */
	onEdit?: () => void;
	testID?: string;
}

/** A titled text, or only the title with a plus while there is none. */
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
