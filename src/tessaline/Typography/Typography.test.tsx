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
])("draws %j in %s", (props, fontFamily) => {
	render(<Typography {...props}>Visit</Typography>);
	expect(styleOf("Visit").fontFamily).toBe(fontFamily);
});

it("lets the phone's text size enlarge each preset up to its own limit", () => {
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

it("keeps an Android's lines as close as their letters, which alone it holds to a text's limit", () => {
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

it("leaves the size of a text that holds others to an Android, which drops what those say of theirs", () => {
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

it("keeps the colours of one theme out of another", () => {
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

it("leaves a button's words to Android's screen reader as one, which stops at what can be selected", () => {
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

it("leaves it to a link to say what its words are, as phones go by the innermost text", () => {
	render(
		<Text>
			{"See "}
			<Link onPress={jest.fn()}>our terms</Link>
		</Text>,
	);
	expect(screen.getByText("our terms").props.accessibilityRole).toBeUndefined();
	expect(screen.getByRole("link")).toHaveTextContent("our terms");
});

it("lets Android's screen reader press a link, of which it knows the innermost text", () => {
	jest.replaceProperty(Platform, "OS", "android");
	render(
		<Text>
			<Link onPress={jest.fn()}>our terms</Link>
		</Text>,
	);
	expect(screen.getByText("our terms").props.onPress).toBeDefined();
});
