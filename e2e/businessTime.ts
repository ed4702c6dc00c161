export const BUSINESS_TIME_ZONE = "America/Boise";

const today = new Date().toLocaleDateString("sv", { timeZone: BUSINESS_TIME_ZONE });

/** The instant of this hour today, in the business's time zone; from 24 on, tomorrow. */
export function timeToday(hour: number): Date {
	const noonInUtc = new Date(`${today}T12:00:00Z`);
	const businessHour = noonInUtc.toLocaleString("en-GB", {
		timeZone: BUSINESS_TIME_ZONE,
		hour: "2-digit",
		hour12: false,
	});
	return new Date(Number(noonInUtc) + (hour - Number(businessHour)) * 3_600_000);
}
