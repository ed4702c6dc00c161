export {
	accountDay,
	accountToday,
	convertDateToUTC,
	dayAt,
	isKnownZone,
	memoizedStartOfDayISOString,
	noonOf,
	toOutgoingDate,
	toPresentableDate,
} from "./accountZone";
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
export { nameInText, searchable, titleCase } from "./names";
export { humanBytesToMb } from "./sizes";
export {
	convertTimeFormat,
	endOf,
	formatSecondsAsStopwatch,
	getFormattedHoursAndMinutes,
	getOffsetInMinutesBetweenLocalAndAccountTimezone,
	isDuring,
	timerDurationFormat,
} from "./times";
