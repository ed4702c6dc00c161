const weekdays: Record<string, string> = {
	MO: "Mondays",
	TU: "Tuesdays",
	WE: "Wednesdays",
	TH: "Thursdays",
	FR: "Fridays",
	SA: "Saturdays",
	SU: "Sundays",
};

/** A recurrence rule in words: "Every 2 weeks on Mondays and Fridays". */
export function ruleInWords(rule: string): string {
	if (rule.includes("YEARLY")) return "Annually";
	if (rule.includes("DAILY")) return "Daily";
	if (rule.includes("MONTHLY")) return "Monthly";
	const [, interval = "1"] = /INTERVAL=(\d+)/.exec(rule) ?? [];
	const frequency = interval === "1" ? "Weekly" : `Every ${interval} weeks`;
	const [, days] = /BYDAY=([\w,]+)/.exec(rule) ?? [];
	if (!days) return frequency;
	const names = days.split(",").map((day) => weekdays[day] ?? day);
	return `${frequency} on ${new Intl.ListFormat("en").format(names)}`;
}
