/** Normalises a phone number to "+12085550111", however it was typed. */
export function normalised(text: string): string {
	const digits = text.replace(/\D/g, "");
	return `+${digits.length === 10 ? "1" : ""}${digits}`;
}

/** "(208) 555-0111" */
export const friendly = (raw: string): string =>
	raw.replace(/^\+1(\d{3})(\d{3})(\d{4})$/, "($1) $2-$3");
