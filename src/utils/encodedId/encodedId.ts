/** The service's name for a record: its decimal id in Base64. */
export const encodedId = (id: number | string): string => btoa(String(id));

/** The decimal id behind the service's name for a record; not a number when it has another form. */
export function decodedId(encoded: string): number {
	try {
		return Number(atob(encoded));
	} catch {
		return Number.NaN;
	}
}
