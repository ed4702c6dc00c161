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

interface Look {
	c?: string;
	theme: (typeof themes)[number];
	locale: (typeof locales)[number];
	scale: (typeof scales)[number];
	offline: boolean;
}

const inBrowser = Platform.OS === "web";

/** In a browser the address sets the options, e.g. ?c=Button&theme=dark&locale=es&scale=1.3&offline=1 */
function fromAddress(): Look {
	const asked = new URLSearchParams(inBrowser ? location.search : "");
	const oneOf = <T extends string | number>(all: readonly T[], name: string) =>
		all.find((value) => String(value) === asked.get(name)) ?? (all[0] as T);
	return {
		c: asked.get("c") ?? undefined,
		theme: oneOf(themes, "theme"),
		locale: oneOf(locales, "locale"),
		scale: oneOf(scales, "scale"),
		offline: asked.get("offline") === "1",
	};
}

function toAddress({ c, theme, locale, scale, offline }: Look): void {
	if (!inBrowser) return;
	const shown = new URLSearchParams({
		...(c && { c }),
		theme,
		locale,
		scale: String(scale),
		...(offline && { offline: "1" }),
	});
	history.replaceState(null, "", `?${shown}`);
}

/** The design system's gallery: each component in all its states. */
export default function Gallery() {
	const [look, setLook] = useState(fromAddress);
	const change = (next: Partial<Look>) => {
		const changed = { ...look, ...next };
		setLook(changed);
		toAddress(changed);
	};
	// Scales texts through the page's root font size, like a phone's text size.
	if (inBrowser) document.documentElement.style.fontSize = `${16 * look.scale}px`;

	return (
		<IntlProvider locale={look.locale} onError={() => undefined}>
			<TessalineContext
				value={{
					...tessalineContextDefaultValues,
					locale: look.locale,
					isOnline: !look.offline,
					showAlert: alerts.alert,
					floatSeparators:
						look.locale === "es" ? { decimal: ",", group: "." } : { decimal: ".", group: "," },
				}}
			>
				<TessalineThemeContextProvider dangerouslyOverrideTheme={look.theme}>
					<Frame look={look} change={change} />
				</TessalineThemeContextProvider>
			</TessalineContext>
		</IntlProvider>
	);
}

function Frame({ look, change }: { look: Look; change: (next: Partial<Look>) => void }) {
	const styles = useStyles();
	const page = galleryPages.find(({ title }) => title === look.c);
	const other = <T,>(all: readonly T[], now: T) => all.find((value) => value !== now) as T;
	return (
		<View style={styles.frame}>
			<View style={styles.bar}>
				{page ? (
					<IconButton
						name="arrowLeft"
						accessibilityLabel="All components"
						onPress={() => change({ c: undefined })}
					/>
				) : null}
				<Switch text={look.theme} onPress={() => change({ theme: other(themes, look.theme) })} />
				<Switch
					text={look.locale}
					onPress={() => change({ locale: other(locales, look.locale) })}
				/>
				<Switch
					text={`text × ${look.scale}`}
					onPress={() => change({ scale: other(scales, look.scale) })}
				/>
				<Switch
					text={look.offline ? "offline" : "online"}
					onPress={() => change({ offline: !look.offline })}
				/>
			</View>
			{page ? (
				<page.Page key={`${look.locale} ${look.theme}`} />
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
							onPress={() => change({ c: title })}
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
