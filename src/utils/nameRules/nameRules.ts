/** False for what ends like a web address: "Mr.Smith" or "smith.co/offer", but not "J. Smith" or "Smith Jr." */
export function isPersonName(name: string): boolean {
	const end = name.split(/[^\w ./-]/).at(-1) ?? "";
	return !/[a-z0-9.-]\.[a-z.]/i.test(end);
}

/** At least one letter, digit or symbol that an address of the business can be made of. */
export const isCompanyName = (name: string): boolean => /[\w!#$%&'*+/=?^{|}~`-]/.test(name);
