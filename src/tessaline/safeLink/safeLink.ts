/**
 * Returns an untrusted address if it is safe to open, otherwise undefined. The phone's own apps may open web pages,
 * e-mail addresses and phone numbers. A web view within the app may only open encrypted pages. Numbers with "*" and "#"
 * are refused, since they could redirect the phone's calls.
 */
export function safeLink(
	address: string | null | undefined,
	openedBy: "phone" | "inApp" = "phone",
): string | undefined {
	const link = address?.trim() ?? "";
	const allowedPattern =
		openedBy === "inApp"
			? /^https:\/\/./i
			: /^(https?:\/\/.|mailto:.|tel(prompt)?:[\w+\s().,;=-]+$)/i;
	return allowedPattern.test(link) ? link : undefined;
}
