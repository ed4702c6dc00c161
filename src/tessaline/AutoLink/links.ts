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
	/** The text as it was written. */
	text: string;
	offset: number;
	/** The email address, the phone number, or the full web address. */
	address: string;
}

const copiedMessages: Record<LinkMatch["kind"], TextKey> = {
	email: "AutoLink.emailCopied",
	phone: "AutoLink.phoneCopied",
	url: "AutoLink.urlCopied",
};

/** The address to open, or to copy. */
export function getUrl({ kind, address }: LinkMatch, toOpen = true): string {
	if (!toOpen || kind === "url") return address;
	return kind === "email" ? `mailto:${encodeURIComponent(address)}` : `tel:${address}`;
}

/** The text may come from anybody, so only web pages can be opened from it. Also ignores parts of a path. */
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
	copyTextToClipboard(getUrl(match, false), {
		message: t(copiedMessages[match.kind]),
		bottomTabsVisible,
	});
}

/** Splits a text at its links. `matches` has the links, by the index of their piece. */
export function splitAtLinks(text: string, foundLinks: LinkMatch[]) {
	const splitText: string[] = [];
	const matches: Record<number, LinkMatch> = {};
	let unlinkedStart = 0;
	for (const match of foundLinks) {
		if (shouldIgnoreURL(text, match)) continue;
		if (match.offset > unlinkedStart) splitText.push(text.slice(unlinkedStart, match.offset));
		matches[splitText.length] = match;
		splitText.push(match.text);
		unlinkedStart = match.offset + match.text.length;
	}
	if (unlinkedStart < text.length) splitText.push(text.slice(unlinkedStart));
	return { splitText, matches };
}
