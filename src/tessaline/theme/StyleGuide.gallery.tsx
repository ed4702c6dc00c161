import { View } from "react-native";
import { GalleryPage, Sample } from "../galleryParts";
import { Heading } from "../Heading";
import { Text } from "../Text";
import type { TextSize } from "../Typography";
import { Typography } from "../Typography";
import { buildThemedStyles } from "./buildThemedStyles";
import { textColors } from "./colors";
import { useTessalineTheme } from "./ThemeProvider";
import { tokens as defaultTokens, type TokenName } from "./tokens";

const getTokenNames = (prefix: string) =>
	(Object.keys(defaultTokens) as TokenName[]).filter((name) => name.startsWith(prefix));
const colors = getTokenNames("color-") as Extract<TokenName, `color-${string}`>[];
const spaces = getTokenNames("space-") as Extract<TokenName, `space-${string}`>[];
const radii = getTokenNames("radius-") as Extract<TokenName, `radius-${string}`>[];
const shadows = getTokenNames("shadow-") as Extract<TokenName, `shadow-${string}`>[];
const sizes: TextSize[] = [
	"extravagant",
	"jumbo",
	"largest",
	"larger",
	"large",
	"default",
	"small",
	"smaller",
	"smallest",
];

const useStyles = buildThemedStyles((tokens) => ({
	line: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	swatch: {
		width: tokens["space-largest"],
		height: tokens["space-larger"],
		borderRadius: tokens["radius-small"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
	},
	bar: { height: tokens["space-slim"], backgroundColor: tokens["color-interactive"] },
	box: {
		width: tokens["space-extravagant"],
		height: tokens["space-extravagant"],
		margin: tokens["space-small"],
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: tokens["color-surface"],
	},
	outlined: { borderWidth: tokens["border-base"], borderColor: tokens["color-border"] },
}));

function StyleGuide() {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	return (
		<GalleryPage>
			<Sample title="Headings">
				<Heading level="title">Good morning, Maya</Heading>
				<Heading level="subtitle">Visit for Dana Whitlock</Heading>
				<Heading>To do</Heading>
				<Heading level="subHeading">Spring cleanup</Heading>
				<Text>1804 Alder St, Boise</Text>
				<Text level="textSupporting" variation="subdued">
					Arriving between 9:30 AM and 10:30 AM
				</Text>
			</Sample>
			<Sample title="Sizes">
				{sizes.map((size) => (
					<Typography key={size} size={size} color="text" maxLines="single">
						{`${size} ${tokens[`typography--fontSize-${size === "default" ? "base" : size}`]}`}
					</Typography>
				))}
			</Sample>
			<Sample title="Text colours">
				{Object.keys(textColors).map((name) => (
					<Text key={name} variation={name as keyof typeof textColors}>
						{name}
					</Text>
				))}
			</Sample>
			<Sample title="Spaces">
				{spaces.map((name) => (
					<View key={name} style={styles.line}>
						<View style={[styles.bar, { width: tokens[name] }]} />
						<Text level="textSupporting">{`${name} ${tokens[name]}`}</Text>
					</View>
				))}
			</Sample>
			<Sample title="Corners and shadows" row>
				{radii.map((name) => (
					<View key={name} style={[styles.box, styles.outlined, { borderRadius: tokens[name] }]}>
						<Typography size="smallest" align="center">
							{name.slice(7)}
						</Typography>
					</View>
				))}
				{shadows.map((name) => (
					<View key={name} style={[styles.box, tokens[name]]}>
						<Typography size="smallest" align="center">
							{name}
						</Typography>
					</View>
				))}
			</Sample>
			<Sample title="Colours">
				{colors.map((name) => (
					<View key={name} style={styles.line}>
						<View style={[styles.swatch, { backgroundColor: tokens[name] }]} />
						<Text level="textSupporting">{name.slice(6)}</Text>
					</View>
				))}
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Style guide", order: 0, Page: StyleGuide };
