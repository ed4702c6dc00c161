const AMERICAN = /^(?:\+?1[ .-]?)?\(?([2-9]\d\d)\)?[ .-]?(\d{3})[ .-]?(\d{4})$/;

/** "(208) 555-0101" for a whole American number; any other, and a part of one, stays as it was typed. */
export const formatPhoneText = (text?: string): string | undefined =>
	text?.replace(AMERICAN, "($1) $2-$3");

/** Who types on after a tenth digit meant a number from elsewhere: it loses the form that it was given. */
export const readPhoneText = (typed?: string): string | undefined =>
	typed && /^\(\d{3}\) \d{3}-\d{5,}$/.test(typed) ? typed.replace(/\D/g, "") : typed;
