/** False for a name that ends like a web address: "Mr.Smith" or "smith.co/offer", but not "J. Smith" or "Smith Jr." */
export function isPersonName(name: string): boolean {
	const end = name.split(/[^\w ./-]/).at(-1) ?? "";
	return !/[a-z0-9.-]\.[a-z.]/i.test(end);
}

/** Requires at least one letter, digit or symbol that is valid in an address made from the company's name. */
export const isCompanyName = (name: string): boolean => /[\w!#$%&'*+/=?^{|}~`-]/.test(name);
