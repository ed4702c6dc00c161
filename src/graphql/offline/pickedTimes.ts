/* Times that were picked in a form are whole minutes, and the times of taps aren't. */

export const isPickedTime = (start: number) => start % 60_000 === 0;

/**
 * Whether an entry's end or duration was picked in a form, and so is a whole minute. The end may lie up to a second
 * earlier, since the service stores the duration in whole seconds.
 */
export const hasPickedEnd = (start: number, end: number) =>
	(end - start) % 60_000 === 0 || ((end - start) % 1000 === 0 && isPickedEndTime(end));

/** Whether hours that ended then were ended by a form, and not by a tap. */
export const isPickedEndTime = (end: number) => (end + 999) % 60_000 < 1000;
