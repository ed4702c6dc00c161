import { Linking } from "react-native";
import type { TextKey, Translate } from "../i18n";
import { safeLink } from "../safeLink";
import { copyTextToClipboard } from "../Toast";

export interface LinkKinds {
	email: boolean;
	phone: boolean;
	urls: boolean;
}

/** An address found in a text. */
export interface LinkMatch {
	kind: "email" | "phone" | "url";
	/** As it was written. */
	text: string;
	offset: number;
	/** The email address, the phone number, or the full web address. */
	address: string;
}

const copied: Record<LinkMatch["kind"], TextKey> = {
	email: "AutoLink.emailCopied",
	phone: "AutoLink.phoneCopied",
	url: "AutoLink.urlCopied",
};

/** What to open, or what to copy. */
export function getUrl({ kind, address }: LinkMatch, toOpen = true): string {
	if (!toOpen || kind === "url") return address;
	return kind === "email" ? `mailto:${encodeURIComponent(address)}` : `tel:${address}`;
}

/** The text is anybody's: only pages of the web may be opened from it, and no pieces of a path. */
export function shouldIgnoreURL(text: string, { kind, text: matched, offset, address }: LinkMatch) {
	if (kind !== "url") return false;
	if (!/^https?:\/\//i.test(address)) return true;
	return text[offset - 1] === "/" && !/https?:\/\/|www\./i.test(matched);
}

export function onPressLink(match: LinkMatch): void {
	const address = safeLink(getUrl(match));
	if (address) Linking.openURL(address).catch(() => undefined);
}

export function onLongPressLink(match: LinkMatch, bottomTabsVisible: boolean, t: Translate): void {
	copyTextToClipboard(getUrl(match, false), { message: t(copied[match.kind]), bottomTabsVisible });
}

/** The pieces of a text in order, and by position which of them are links. */
export function splitAtLinks(text: string, found: LinkMatch[]) {
	const splitText: string[] = [];
	const matches: Record<number, LinkMatch> = {};
	let end = 0;
	for (const match of found) {
		if (shouldIgnoreURL(text, match)) continue;
		if (match.offset > end) splitText.push(text.slice(end, match.offset));
		matches[splitText.length] = match;
		splitText.push(match.text);
		end = match.offset + match.text.length;
	}
	if (end < text.length) splitText.push(text.slice(end));
	return { splitText, matches };
}
