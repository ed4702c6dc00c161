/**
 * The system's words for kinds of numbers and addresses, in English. Android has codes ("faxWork"), an
 * iPhone answers in the language of the app.
 */
const words: Record<string, string> = {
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
	// In every language; a fax mustn't get text messages.
	if (word.includes("fax")) return "fax";
	return Object.hasOwn(words, word) ? words[word] : word;
}
