/** Removes invisible characters, so that the user sees exactly what is sent. */
export const removeInvisibleCharacters = (text: string): string =>
	text
		.replace(/[\p{Cf}\p{Default_Ignorable_Code_Point}]/gu, "")
		.replace(/\s+/g, " ")
		.trim();
