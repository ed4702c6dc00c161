/** Nothing of a text may hide from the eyes: what is shown is what is sent. */
export const asShown = (text: string): string =>
	text
		.replace(/[\p{Cf}\p{Default_Ignorable_Code_Point}]/gu, "")
		.replace(/\s+/g, " ")
		.trim();
