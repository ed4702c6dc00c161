/**
 * An address that may come from anybody, as it may be opened, or nothing. In the phone's own apps those
 * are web pages, e-mail and telephone numbers; a web view inside the app shows encrypted pages only.
 * Codes with "*" and "#" would redirect the phone's calls.
 */
export function safeLink(
	address: string | null | undefined,
	where: "phone" | "inApp" = "phone",
): string | undefined {
	const link = address?.trim() ?? "";
	const allowed =
		where === "inApp" ? /^https:\/\/./i : /^(https?:\/\/.|mailto:.|tel(prompt)?:[\w+\s().,;=-]+$)/i;
	return allowed.test(link) ? link : undefined;
}
