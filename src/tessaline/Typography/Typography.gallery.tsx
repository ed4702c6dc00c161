import { useState } from "react";
import { View } from "react-native";
import { ActionLabel } from "../ActionLabel";
import { GalleryPage, Sample } from "../galleryParts";
import { Heading } from "../Heading";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import { Typography } from "./Typography";
import type { FontWeight, TypographyProps } from "./types";

const weights: FontWeight[] = ["regular", "medium", "semiBold", "bold", "extraBold"];
const lineLimits: TypographyProps["maxLines"][] = ["single", "small", 3, "unlimited"];
const longText =
	"Mantenimiento de jardines Villanueva e Hijos: cut the hedge along the drive, clear the beds by the gate, spread two cubic yards of dark bark and take the green waste to the yard.";

const useStyles = buildThemedStyles((tokens) => ({
	reverse: {
		backgroundColor: tokens["color-surface--reverse"],
		padding: tokens["space-base"],
		gap: tokens["space-smaller"],
	},
}));

function TextWithLineCount({ maxLines }: Pick<TypographyProps, "maxLines">) {
	const [lineCount, setLineCount] = useState(0);
	return (
		<>
			<Text
				maxLines={maxLines}
				onTextLayout={({ nativeEvent }) => setLineCount(nativeEvent.lines.length)}
			>
				{longText}
			</Text>
			<Text level="textSupporting" variation="subdued">{`laid out in ${lineCount}`}</Text>
		</>
	);
}

function Texts() {
	const styles = useStyles();
	return (
		<GalleryPage>
			<Sample title="Weights">
				{weights.map((fontWeight) => (
					<Typography key={fontWeight} fontWeight={fontWeight} color="text">
						{fontWeight}
					</Typography>
				))}
				<Typography fontStyle="italic" color="text">
					italic
				</Typography>
				<Typography fontFamily="display" fontWeight="extraBold" color="heading" size="jumbo">
					display
				</Typography>
			</Sample>
			<Sample title="Levels of Text">
				<Text>text</Text>
				<Text emphasis="strong">text, strong</Text>
				<Text level="textSupporting">textSupporting</Text>
				<Text level="textSupporting" emphasis="strong" italic>
					textSupporting, strong and italic
				</Text>
				<Text strikeThrough>Gutter cleaning</Text>
				<Text underline="dotted">dotted underline</Text>
			</Sample>
			<Sample title="Reverse theme" flush>
				<View style={styles.reverse}>
					<Heading reverseTheme>Heading</Heading>
					<Text reverseTheme>text</Text>
					<Text reverseTheme variation="subdued">
						subdued
					</Text>
				</View>
			</Sample>
			{lineLimits.map((maxLines) => (
				<Sample key={maxLines} title={`maxLines ${maxLines}`}>
					<TextWithLineCount maxLines={maxLines} />
				</Sample>
			))}
			<Sample title="Alignment">
				<Text align="start">start</Text>
				<Text align="center">center</Text>
				<Text align="end">end</Text>
			</Sample>
			<Sample title="Transform">
				<Typography transform="uppercase">uppercase</Typography>
				<Typography transform="capitalize">capitalize only the first</Typography>
			</Sample>
			<Sample title="ActionLabel">
				<ActionLabel>View All</ActionLabel>
				<ActionLabel variation="subtle">subtle</ActionLabel>
				<ActionLabel variation="destructive">destructive</ActionLabel>
				<ActionLabel type="cardTitle">cardTitle</ActionLabel>
				<ActionLabel disabled>disabled</ActionLabel>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Typography", order: 3, Page: Texts };
