import { useMemo } from "react";
import { useTessalineContext } from "../context";
import { dateFormatter } from "./dateFormatter";
import { en } from "./en";
import { es } from "./es";

export type TextKey = keyof typeof en;
export type Translate = (key: TextKey, values?: Record<string, string>) => string;

interface TessalineI18n {
	locale: string;
	t: Translate;
	formatDate: (instant: Date | number | string) => string;
	formatTime: (instant: Date | number | string) => string;
}

/** Inserts each value once, in order. The replacement is a function, so that "$&" and the like stay unchanged. */
function translate(locale: string, key: TextKey, values: Record<string, string> = {}): string {
	const texts = locale === "es" ? es : en;
	let text = texts[key];
	for (const [name, value] of Object.entries(values)) text = text.replace(`{${name}}`, () => value);
	return text;
}

export function useTessalineI18n(): TessalineI18n {
	const { locale, dateFormat, timeFormat, timeZone } = useTessalineContext();
	return useMemo(
		() => ({
			locale,
			t: (key, values) => translate(locale, key, values),
			formatDate: (instant) => dateFormatter(instant, dateFormat, { locale, timeZone }),
			formatTime: (instant) => dateFormatter(instant, timeFormat, { locale, timeZone }),
		}),
		[locale, dateFormat, timeFormat, timeZone],
	);
}
