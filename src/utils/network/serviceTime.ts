/** How far the service's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/** Learns the time from an answer of the service. */
export function noteServiceTime(answer: Response | undefined): void {
	const date = Date.parse(answer?.headers?.get("date") ?? "");
	if (date) ahead = date - Date.now();
}

/** Now, to the second, by the clock that dates the service's records: a phone's may be hours off. */
export const serviceNow = (): Date => new Date(Date.now() + ahead);
