import { giveUp } from "./processes.mjs";

/** Moves the clock of a process or a page by a constant time, in milliseconds. */
function moveClock(by) {
	const RealDate = Date;
	const now = () => RealDate.now() + by;
	globalThis.Date = new Proxy(RealDate, {
		construct: (_, given, made) =>
			Reflect.construct(RealDate, given.length ? given : [now()], made),
		apply: () => new Date().toString(),
		get: (_, name) => (name === "now" ? now : Reflect.get(RealDate, name)),
	});
	RealDate.prototype.constructor = Date;
}

/**
 * Makes all programs that are started from now on agree on a moment, such as "2027-02-28 09:30" in the business's
 * time zone. Time goes on from there. Pages have to run the script in `CLOCK` first.
 */
export async function setClock(moment) {
	const { TZDate } = await import("@date-fns/tz");
	const [year, month, ...rest] = moment.split(/\D/).map(Number);
	const at = Number(new TZDate(year, month - 1, ...rest, "America/Boise"));
	if (!/^\d{4}-\d\d-\d\d \d\d:\d\d$/.test(moment) || Number.isNaN(at))
		giveUp(`TODAY has to look like "2027-02-28 09:30": ${moment}`);
	const { NODE_OPTIONS = "" } = process.env;
	process.env.CLOCK = `(${moveClock})(${at - Date.now()})`;
	process.env.NODE_OPTIONS = `${NODE_OPTIONS} --import=data:text/javascript,${encodeURIComponent(process.env.CLOCK)}`;
}
