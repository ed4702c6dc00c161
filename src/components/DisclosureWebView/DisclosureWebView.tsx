import { useEffect, useState } from "react";
import { HtmlPage, pageFont } from "@/platform/webView";
import { useTessalineTheme } from "@/tessaline";

type Fonts = Record<"normal" | "bold", string>;
let fontsPromise: Promise<Fonts> | undefined;

/** Embedded in the page, since a phone's web view can't read the app's files. */
async function loadFonts(): Promise<Fonts> {
	const [normal, bold] = await Promise.all([pageFont("inter-regular"), pageFont("inter-bold")]);
	return { normal, bold };
}

function buildFontFace(weight: keyof Fonts, fontUrl: string | undefined): string {
	if (!fontUrl) return "";
	return `@font-face { font-family: Inter; font-weight: ${weight}; src: url("${fontUrl}"); }`;
}

/** A fixed HTML text with terms or disclosures, in the app's own font. */
export function DisclosureWebView({ content }: { content: string }) {
	const { tokens } = useTessalineTheme();
	const [loadedFonts, setLoadedFonts] = useState<Partial<Fonts>>();
	useEffect(() => {
		fontsPromise ??= loadFonts();
		fontsPromise.then(setLoadedFonts, () => {
			fontsPromise = undefined;
			// The text appears in another font.
			setLoadedFonts({});
		});
	}, []);
	if (!loadedFonts) return null;
	// The same margins, text and background as on the app's other screens.
	const html = `<meta name="viewport" content="width=device-width, initial-scale=1"><head><style type="text/css">
${buildFontFace("normal", loadedFonts.normal)}
${buildFontFace("bold", loadedFonts.bold)}
body {
	margin: 0;
	padding: 0 ${tokens["space-base"]}px ${tokens["space-base"]}px;
	font-family: Inter, Helvetica, Arial, sans-serif;
	line-height: 1.5;
	color: ${tokens["color-text"]};
	background: ${tokens["color-surface"]};
}
</style></head>${content}`;
	return <HtmlPage html={html} style={{ flex: 1, backgroundColor: tokens["color-surface"] }} />;
}
