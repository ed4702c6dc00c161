/*
 * Lays out a pressable card with a title, a description and a call to action, and a picture on the
 * right. The picture is positioned absolutely and takes no room in the layout, so only the right
 * padding of the texts keeps them clear of it. That padding depends on the picture's position and
 * on the width of its grid.
 */
import { Platform, View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles, Heading, PressableRow, Text } from "@/tessaline";

interface Props {
	title: string;
	description: string;
	ctaText: string;
	accessibilityLabel: string;
	onPress: () => void;
	/**
	 * `grid` is also the size at which the picture is drawn: a grid of [116, 140] gives a picture
	 * 116 wide and 140 high.
	 */
	picture: { shapes: readonly Shape[]; grid: readonly [number, number]; testID: string };
	/** The position of the picture: cut off at the edge, or whole in the corner. */
	picturePosition?: "edge" | "corner";
	testID?: string;
}

/** An advertisement for a feature, with a picture on the right. */
export function MarketingCard({
	title,
	description,
	ctaText,
	accessibilityLabel,
	onPress,
	picture: { shapes, grid, testID: pictureID },
	picturePosition = "edge",
	testID,
}: Props) {
	const styles = useStyles();
	// A wide picture would leave too little room if all the texts avoided it. The title and the
	// call to action then keep a padding of only 36, and the description adds 80 of its own, 116
	// in all.
	const isWide = grid[0] > 150;
	return (
		<PressableRow
			testID={testID}
			// iPhones read out the texts by themselves.
			accessibilityLabel={Platform.OS === "ios" ? undefined : accessibilityLabel}
			onPress={onPress}
			style={styles.card}
			pressedStyle={styles.pressed}
		>
			<View style={[styles.picture, styles[picturePosition]]} testID={pictureID}>
				<Picture shapes={shapes} grid={grid} width={grid[0]} height={grid[1]} />
			</View>
			<View
				style={[
					styles.texts,
					picturePosition === "corner" && styles.besideCornerPicture,
					isWide && styles.wide,
				]}
			>
				<Heading testID="titleText">{title}</Heading>
				<View style={isWide && styles.description}>
					<Text level="textSupporting" testID="descriptionText">
						{description}
					</Text>
				</View>
				<View style={styles.cta}>
					<Heading level="subHeading" testID="ctaText">
						{ctaText}
					</Heading>
				</View>
			</View>
		</PressableRow>
	);
}

/**
 * The paddings and the picture's offsets belong together. A corner picture 116 wide, 15 from the
 * right, takes up 131 of the 140 that `besideCornerPicture` reserves. `edge` pushes the picture 36
 * past the right side, where the card's hidden overflow cuts it off. In the style list `wide`
 * comes last, so its padding wins over the others.
 */
const useStyles = buildThemedStyles((tokens) => ({
	card: {
		flexGrow: 1,
		minHeight: 172,
		overflow: "hidden",
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-surface--background"],
	},
	pressed: { backgroundColor: tokens["color-taupe--dark"] },
	texts: { flex: 1, gap: tokens["space-small"], padding: tokens["space-base"], paddingRight: 112 },
	besideCornerPicture: { paddingRight: 140 },
	wide: { paddingRight: 36 },
	description: { paddingRight: 80 },
	cta: { flex: 1, justifyContent: "flex-end" },
	picture: { position: "absolute" },
	edge: { top: 24, right: -36, transform: [{ rotate: "-6.91deg" }] },
	corner: { right: 15, bottom: 15 },
}));
