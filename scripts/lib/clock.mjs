import { giveUp } from "./processes.mjs";

const BUSINESS_TIME_ZONE = "America/Boise";

/**
 * Moves the clock of a process or a page by a constant time. It runs there as text, so it can't use anything from this
 * file.
 */
function moveClock(offsetMs) {
	const RealDate = Date;
	const now = () => RealDate.now() + offsetMs;
	globalThis.Date = new Proxy(RealDate, {
		construct(_, args, constructedClass) {
			const dateArgs = args.length ? args : [now()];
			return Reflect.construct(RealDate, dateArgs, constructedClass);
		},
		apply: () => new Date().toString(),
		get: (_, name) => (name === "now" ? now : Reflect.get(RealDate, name)),
	});
	RealDate.prototype.constructor = Date;
}

/** Reads a time such as "2027-02-28 09:30" in the business's time zone. */
async function parseTime(text) {
	const match = text.match(/^(\d{4})-(\d\d)-(\d\d) (\d\d):(\d\d)$/);
	if (!match) return giveUp(`TODAY has to look like "2027-02-28 09:30": ${text}`);
	const [year, month, day, hour, minute] = match.slice(1).map(Number);
	const { TZDate } = await import("@date-fns/tz");
	return Number(new TZDate(year, month - 1, day, hour, minute, BUSINESS_TIME_ZONE));
}

/**
 * Makes all programs that are started from now on agree on a moment, such as "2027-02-28 09:30" in the business's
 * time zone. Time goes on from there. Pages have to run the script in `CLOCK` first.
 */
export async function setClock(moment) {
	const time = await parseTime(moment);
	const offsetMs = time - Date.now();
	const { NODE_OPTIONS = "" } = process.env;
	const script = `(${moveClock})(${offsetMs})`;
	process.env.CLOCK = script;
	process.env.NODE_OPTIONS = `${NODE_OPTIONS} --import=data:text/javascript,${encodeURIComponent(script)}`;
}
