/** The service's id of a record: its decimal id in Base64. */
export const encodedId = (id: number | string): string => btoa(String(id));

/** The decimal id within the service's id of a record; NaN when it has another form. */
export function decodedId(encoded: string): number {
	try {
		return Number(atob(encoded));
	} catch {
		return Number.NaN;
	}
}
