/** What tells one phone number from another: the service adds the country, which somebody may type too. */
export const markOfNumber = (number: string): string => number.replace(/\D/g, "").slice(-10);

/** What tells one e-mail address from another: the service may keep it in small letters. */
export const markOfAddress = (address: string): string => address.trim().toLowerCase();
