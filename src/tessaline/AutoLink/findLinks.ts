import Autolinker from "autolinker";
import type { LinkKinds, LinkMatch } from "./links";

/** Longer texts get no links: a malicious text with a hundred thousand addresses would crash the app. */
const MAX_TEXT_LENGTH = 20_000;

/** All addresses in a text, in order. In a separate file, since the library loads with the first text that needs it. */
export function findLinks(text: string, kinds: LinkKinds): LinkMatch[] {
	if (text.length > MAX_TEXT_LENGTH) return [];
	return Autolinker.parse(text, { ...kinds, mention: false, hashtag: false }).map((match) => {
		const common = { text: match.getMatchedText(), offset: match.getOffset() };
		switch (match.type) {
			case "email":
				return { ...common, kind: "email", address: match.getEmail() };
			case "phone":
				// The library's number has only digits, without the "+" of an international number.
				return { ...common, kind: "phone", address: match.getAnchorHref().slice("tel:".length) };
			default:
				return { ...common, kind: "url", address: match.getAnchorHref() };
		}
	});
}
