import { render, screen } from "@testing-library/react-native";
import { PixelRatio, Platform, StyleSheet, type TextStyle } from "react-native";
import { Link } from "../AutoLink";
import { Heading } from "../Heading";
import { PressableRow } from "../PressableRow";
import { Text } from "../Text";
import { TessalineThemeContextProvider, tokens } from "../theme";
import { dark } from "../theme/dark";
import { Typography } from "./Typography";
import type { TypographyProps } from "./types";

const styleOf = (text: string) =>
	StyleSheet.flatten(screen.getByText(text).props.style) as TextStyle;

it.each<[TypographyProps, string]>([
	[{ fontStyle: "italic", fontWeight: "semiBold" }, "inter-italic-semibold"],
	[{ fontFamily: "display", fontWeight: "extraBold" }, "briskopro-xbd"],
	[{ fontFamily: "display", fontWeight: "medium" }, "briskopro-bd"],
	[{ fontWeight: "black" }, "inter-regular"],
])("renders %j in %s", (props, fontFamily) => {
	render(<Typography {...props}>Visit</Typography>);
	expect(styleOf("Visit").fontFamily).toBe(fontFamily);
});

it("enlarges each preset with the phone's text size up to its own limit", () => {
	render(
		<>
			<Text>text</Text>
			<Text level="textSupporting">supporting</Text>
			<Heading level="title">title</Heading>
			<Heading>plain heading</Heading>
		</>,
	);
	const limit = (text: string) => screen.getByText(text).props.maxFontSizeMultiplier;
	expect(limit("text")).toBeCloseTo(50 / 17);
	expect(limit("supporting")).toBeCloseTo(17 / 15);
	expect(limit("title")).toBeCloseTo((17 * 2.125) / 30);
	expect(limit("plain heading")).toBe(1.3);
});

it("on Android, limits the line height like the font size, which is all that Android limits itself", () => {
	jest.replaceProperty(Platform, "OS", "android");
	jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(1.9);
	render(
		<>
			<Text>text</Text>
			<Text level="textSupporting">supporting</Text>
		</>,
	);
	expect(screen.getByText("text").props.allowFontScaling).toBe(true);
	expect(styleOf("text")).toMatchObject({ fontSize: 17, lineHeight: 24 });
	expect(screen.getByText("supporting").props.allowFontScaling).toBe(false);
	expect(styleOf("supporting").fontSize).toBeCloseTo(17);
	expect(styleOf("supporting").lineHeight).toBeCloseTo((20 * 17) / 15);
});

it("on Android, doesn't scale a text with nested texts itself, since Android ignores their own scaling", () => {
	jest.replaceProperty(Platform, "OS", "android");
	jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(1.9);
	render(
		<Typography testID="outer">
			<Text level="textSupporting">within</Text>
		</Typography>,
	);
	expect(screen.getByTestId("outer").props.allowFontScaling).toBe(true);
	expect(styleOf("within").fontSize).toBe(15);
});

it("keeps each theme's colours separate", () => {
	render(
		<>
			<Text>by day</Text>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<Text>by night</Text>
				<Text reverseTheme>on a fill</Text>
			</TessalineThemeContextProvider>
		</>,
	);
	expect(styleOf("by day").color).toBe(tokens["color-text"]);
	expect(styleOf("by night").color).toBe(dark["color-text"]);
	expect(styleOf("on a fill").color).toBe(dark["color-text--reverse"]);
});

it("texts within a button can't be selected, so that Android's screen reader reads them as one", () => {
	jest.replaceProperty(Platform, "OS", "android");
	render(
		<>
			<Text>alone</Text>
			<PressableRow>
				<Text>in a row</Text>
			</PressableRow>
		</>,
	);
	expect(screen.getByText("alone").props.selectable).toBe(true);
	expect(screen.getByText("in a row").props.selectable).toBe(false);
});

it("sets no role on a link's text, since phones use the innermost text's role", () => {
	render(
		<Text>
			{"See "}
			<Link onPress={jest.fn()}>our terms</Link>
		</Text>,
	);
	expect(screen.getByText("our terms").props.accessibilityRole).toBeUndefined();
	expect(screen.getByRole("link")).toHaveTextContent("our terms");
});

it("sets a link's press handler on its innermost text, which Android's screen reader presses", () => {
	jest.replaceProperty(Platform, "OS", "android");
	render(
		<Text>
			<Link onPress={jest.fn()}>our terms</Link>
		</Text>,
	);
	expect(screen.getByText("our terms").props.onPress).toBeDefined();
});
