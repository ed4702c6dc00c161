export {
	type AccountDate,
	accountDay,
	accountToday,
	convertDateToUTC,
	getDayKey,
	getNoonOfDay,
	type Instant,
	isKnownTimeZone,
	memoizedStartOfDayISOString,
	toOutgoingDate,
	toPresentableDate,
} from "./accountTimeZone";
export { formattedAddress, formattedAddressInArray, type PostalAddress } from "./addresses";
export {
	accountFormattedDate,
	convertDateFormat,
	formatDay,
	formatWeeklyDateRange,
	shortFormattedDate,
	timeSince,
} from "./dates";
export {
	abbreviatedCurrencyFormat,
	currencyFormat,
	roundToCents,
	toCents,
	unitPriceFormat,
} from "./money";
export { nameInText, titleCase, toSearchableText } from "./names";
export { toPriceText } from "./priceText";
export { humanBytesToMb } from "./sizes";
export {
	convertTimeFormat,
	formatSecondsAsStopwatch,
	getAppointmentEnd,
	getFormattedHoursAndMinutes,
	getOffsetInMinutesBetweenLocalAndAccountTimezone,
	takesPlaceOn,
	timerDurationFormat,
} from "./times";
