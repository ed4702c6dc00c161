import * as issuers from "./issuers";

type Detector = (digits: string) => boolean;

/** Whether the number in `prefix` lies within one of the ranges. */
export const inBinRange = (prefix: string, ranges: issuers.Ranges): boolean =>
	ranges.some(([low, high]) => low <= Number(prefix) && Number(prefix) <= high);

const matches =
	(pattern: RegExp): Detector =>
	(digits) =>
		pattern.test(digits);

const of16Digits =
	(ranges: issuers.Ranges, prefixLength = 6): Detector =>
	(digits) =>
		digits.length === 16 && inBinRange(digits.slice(0, prefixLength), ranges);

/** Recognises each brand's card numbers. The order matters: the first match counts. */
export const CARD_COMPANY_DETECTORS: Record<string, Detector> = {
	visa: matches(/^4(\d{12}|\d{15}|\d{18})$/),
	master: of16Digits(issuers.MASTERCARD_RANGES),
	elo: of16Digits(issuers.ELO_RANGES),
	cabal: of16Digits(issuers.CABAL_RANGES, 8),
	alelo: of16Digits(issuers.ALELO_RANGES),
	discover: matches(/^(6011|65\d{2}|64[4-9]\d)\d{12,15}$/),
	american_express: matches(/^3[47]\d{13}$/),
	naranja: of16Digits(issuers.NARANJA_RANGES),
	diners_club: matches(/^3(0[0-5]|[68]\d)\d{11,16}$/),
	jcb: of16Digits(issuers.JCB_RANGES, 4),
	dankort: matches(/^5019\d{12}$/),
	maestro: (digits) =>
		digits.length >= 12 &&
		digits.length <= 19 &&
		(issuers.MAESTRO_BINS.has(digits.slice(0, 6)) ||
			inBinRange(digits.slice(0, 6), issuers.MAESTRO_RANGES)),
	maestro_no_luhn: matches(/^(501080|501081|501082)\d{6,13}$/),
	forbrugsforeningen: matches(/^600722\d{10}$/),
	sodexo: matches(/^(606071|603389|606070|606069|606068|600818|505864|505865)\d{10}$/),
	alia: matches(/^(504997|505878|601030|601073|505874)\d{10}$/),
	vr: matches(/^(627416|637036)\d{10}$/),
	unionpay: (digits) =>
		digits.length >= 16 &&
		digits.length <= 19 &&
		inBinRange(digits.slice(0, 8), issuers.UNIONPAY_RANGES),
	carnet: (digits) =>
		digits.length === 16 &&
		(issuers.CARNET_BINS.has(digits.slice(0, 6)) ||
			inBinRange(digits.slice(0, 6), issuers.CARNET_RANGES)),
	cartes_bancaires: of16Digits(issuers.CARTES_BANCAIRES_RANGES),
	olimpica: matches(/^636853\d{10}$/),
	creditel: matches(/^601933\d{10}$/),
	confiable: matches(/^560718\d{10}$/),
	synchrony: matches(/^700600\d{10}$/),
	routex: matches(/^(700676|700678)\d{13}$/),
	mada: of16Digits(issuers.MADA_RANGES),
	bp_plus: matches(/^(7050\d\s\d{9}\s\d{3}|705\d\s\d{8}\s\d{5})$/),
	passcard: matches(/^628026\d{10}$/),
	edenred: matches(/^637483\d{10}$/),
	anda: matches(/^603199\d{10}$/),
	"tarjeta-d": matches(/^601828\d{10}$/),
	hipercard: of16Digits(issuers.HIPERCARD_RANGES),
	panal: of16Digits(issuers.PANAL_RANGES),
};

export const detectCard = (digits: string): boolean =>
	Object.values(CARD_COMPANY_DETECTORS).some((accepts) => accepts(digits));
