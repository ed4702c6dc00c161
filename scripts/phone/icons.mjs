// Draws the app's icons from its logo, a mown lawn:  node scripts/phone/icons.mjs
// The pictures are committed, so builds don't run this.
import { chromium } from "@playwright/test";
import { provideBrowser } from "../lib/browser.mjs";

const GREEN = "#12A35A";
const LIGHT = "#5FE39A";

/** The stripes that a mower leaves, over a square of 52. */
const mownStripes = (fill) => `<path d="M0 26 26 0H49L0 49zM26 52 52 26V52z" fill="${fill}"/>`;
/** The same lawn, zoomed out. */
const distantStripes = (fill) =>
	[-26, 26, 78]
		.map((from) => `M-99 ${from + 99}L${from + 99} -99h23L-99 ${from + 122}z`)
		.map((path) => `<path transform="translate(7 7) scale(0.73)" d="${path}" fill="${fill}"/>`)
		.join("");
const lawn = `<path d="M0 0h52v52H0z" fill="${GREEN}"/>`;
const roundedTile = (content, inset, size = 52) => `
	<clipPath id="tile"><rect width="52" height="52" rx="12"/></clipPath>
	<g transform="translate(${inset} ${inset}) scale(${(size - 2 * inset) / 52})">
		<g clip-path="url(#tile)">${content}</g>
	</g>`;

const pictures = {
	// iPhones round the corners themselves, and don't allow transparency.
	icon: [1024, lawn + mownStripes(LIGHT)],
	// Android may crop this to any shape within the middle two thirds.
	foreground: [1024, lawn + distantStripes(LIGHT)],
	monochrome: [1024, roundedTile(mownStripes("#FFF"), 13)],
	start: [576, roundedTile(lawn + mownStripes(LIGHT), 0)],
	// Android only uses the shape, not the colours.
	notice: [96, roundedTile(mownStripes("#FFF"), 4)],
};

const browser = await chromium.launch({ executablePath: await provideBrowser() });
for (const [name, [size, content]] of Object.entries(pictures)) {
	const page = await browser.newPage({ viewport: { width: size, height: size } });
	await page.setContent(
		`<style>body{margin:0}svg{display:block}</style><svg width="${size}" height="${size}" viewBox="0 0 52 52">${content}</svg>`,
	);
	await page.screenshot({ path: `assets/icon/${name}.png`, omitBackground: true });
	await page.close();
}
await browser.close();
