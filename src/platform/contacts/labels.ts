/**
 * The phone's labels for numbers and addresses, in English. Android has codes ("faxWork"), iPhones have labels
 * in the app's language.
 */
const englishLabels: Record<string, string> = {
	companymain: "company main",
	workmobile: "work mobile",
	principal: "main",
	trabajo: "work",
	móvil: "mobile",
	celular: "mobile",
	casa: "home",
	particular: "home",
	otro: "other",
	personal: "personal",
	buscapersonas: "pager",
	localizador: "pager",
};

export function toEnglish(label: string | null | undefined): string | undefined {
	const word = label?.trim().toLowerCase();
	if (!word) return undefined;
	// "fax" is part of the label in every language. It matters since a fax mustn't get text messages.
	if (word.includes("fax")) return "fax";
	return Object.hasOwn(englishLabels, word) ? englishLabels[word] : word;
}
