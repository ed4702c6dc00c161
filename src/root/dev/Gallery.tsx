import { useState } from "react";
import { IntlProvider } from "react-intl";
import { Platform, Pressable, ScrollView, View } from "react-native";
import { alerts } from "@/platform/alerts";
import {
	buildThemedStyles,
	Heading,
	IconButton,
	TessalineContext,
	TessalineThemeContextProvider,
	Text,
	tessalineContextDefaultValues,
} from "@/tessaline";
import { galleryPages } from "./galleryPages";

const themes = ["light", "dark"] as const;
const locales = ["en", "es"] as const;
const scales = [1, 1.3] as const;

interface GalleryOptions {
	/** The title of the visible component's page; undefined shows the list. */
	component?: string;
	theme: (typeof themes)[number];
	locale: (typeof locales)[number];
	scale: (typeof scales)[number];
	offline: boolean;
}

const isBrowser = Platform.OS === "web";

/** In a browser the address sets the options, e.g. ?c=Button&theme=dark&locale=es&scale=1.3&offline=1 */
function readOptionsFromAddress(): GalleryOptions {
	const parameters = new URLSearchParams(isBrowser ? location.search : "");
	/** The first value is the default. */
	const oneOf = <T extends string | number>(values: readonly T[], name: string) =>
		values.find((value) => String(value) === parameters.get(name)) ?? (values[0] as T);
	return {
		component: parameters.get("c") ?? undefined,
		theme: oneOf(themes, "theme"),
		locale: oneOf(locales, "locale"),
		scale: oneOf(scales, "scale"),
		offline: parameters.get("offline") === "1",
	};
}

function writeOptionsToAddress(options: GalleryOptions): void {
	if (!isBrowser) return;
	const parameters = new URLSearchParams();
	if (options.component) parameters.set("c", options.component);
	parameters.set("theme", options.theme);
	parameters.set("locale", options.locale);
	parameters.set("scale", String(options.scale));
	if (options.offline) parameters.set("offline", "1");
	history.replaceState(null, "", `?${parameters}`);
}

/** The design system's gallery: each component in all its states. */
export default function Gallery() {
	const [options, setOptions] = useState(readOptionsFromAddress);
	const changeOptions = (changes: Partial<GalleryOptions>) => {
		const newOptions = { ...options, ...changes };
		setOptions(newOptions);
		writeOptionsToAddress(newOptions);
	};
	// Scales texts through the page's root font size, like a phone's text size. Not in an effect: components measure
	// their texts in effects of their own, which run earlier.
	if (isBrowser) document.documentElement.style.fontSize = `${16 * options.scale}px`;

	return (
		<IntlProvider locale={options.locale} onError={() => undefined}>
			<TessalineContext
				value={{
					...tessalineContextDefaultValues,
					locale: options.locale,
					isOnline: !options.offline,
					showAlert: alerts.alert,
					floatSeparators:
						options.locale === "es" ? { decimal: ",", group: "." } : { decimal: ".", group: "," },
				}}
			>
				<TessalineThemeContextProvider dangerouslyOverrideTheme={options.theme}>
					<GalleryFrame options={options} changeOptions={changeOptions} />
				</TessalineThemeContextProvider>
			</TessalineContext>
		</IntlProvider>
	);
}

function GalleryFrame({
	options,
	changeOptions,
}: {
	options: GalleryOptions;
	changeOptions: (changes: Partial<GalleryOptions>) => void;
}) {
	const styles = useStyles();
	const page = galleryPages.find(({ title }) => title === options.component);
	/** The other one of two values. */
	const findOther = <T,>(values: readonly T[], current: T) =>
		values.find((value) => value !== current) as T;
	return (
		<View style={styles.frame}>
			<View style={styles.bar}>
				{page ? (
					<IconButton
						name="arrowLeft"
						accessibilityLabel="All components"
						onPress={() => changeOptions({ component: undefined })}
					/>
				) : null}
				<Switch
					text={options.theme}
					onPress={() => changeOptions({ theme: findOther(themes, options.theme) })}
				/>
				<Switch
					text={options.locale}
					onPress={() => changeOptions({ locale: findOther(locales, options.locale) })}
				/>
				<Switch
					text={`text × ${options.scale}`}
					onPress={() => changeOptions({ scale: findOther(scales, options.scale) })}
				/>
				<Switch
					text={options.offline ? "offline" : "online"}
					onPress={() => changeOptions({ offline: !options.offline })}
				/>
			</View>
			{page ? (
				<page.Page key={`${options.locale} ${options.theme}`} />
			) : (
				<ScrollView>
					<View style={styles.row}>
						<Heading level="title">Gallery</Heading>
					</View>
					{galleryPages.map(({ title }) => (
						<Pressable
							key={title}
							accessibilityRole="link"
							style={styles.row}
							onPress={() => changeOptions({ component: title })}
						>
							<Text>{title}</Text>
						</Pressable>
					))}
				</ScrollView>
			)}
		</View>
	);
}

function Switch({ text, onPress }: { text: string; onPress: () => void }) {
	const styles = useStyles();
	return (
		<Pressable accessibilityRole="button" style={styles.switch} onPress={onPress}>
			<Text level="textSupporting" variation="interactive">
				{text}
			</Text>
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	frame: { flex: 1, backgroundColor: tokens["color-surface--background"] },
	bar: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 48,
		paddingHorizontal: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	switch: { padding: tokens["space-small"] },
	row: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
	},
}));
