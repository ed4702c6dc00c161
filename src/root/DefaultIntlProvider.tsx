import {
	type ComponentProps,
	type PropsWithChildren,
	type ReactNode,
	useEffect,
	useState,
} from "react";
import { IntlProvider } from "react-intl";
import { loadedSpanish, loadSpanish, registerLocale, setPolyFills } from "@/intl";
import { device } from "@/platform/device";
import { useUserContext } from "@/providers/User";
import { Text } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { APP_LOCALE_LANGUAGE_KEY, remember } from "@/utils/storage";

type IntlProps = ComponentProps<typeof IntlProvider>;
type Locale = "en" | "es";

/*
 * These stay the same objects for the life of the app: the formatting service is built anew, and
 * every text redrawn, whenever one of its settings is another object.
 */
const onError: IntlProps["onError"] = (error) => {
	// The English text stands in.
	if (error.code === "MISSING_TRANSLATION") return;
	// A phone without the language's data still shows the message, only less finely formatted.
	if (error.code === "MISSING_DATA") return recordError(error);
	throw error;
};
/** It wants texts compiled ahead; ours are few enough on a screen. */
const onWarn = () => undefined;
const richText: IntlProps["defaultRichTextElements"] = {
	strong: (pieces: ReactNode[]) => <Text emphasis="strong">{pieces.join(",")}</Text>,
};

/** Spanish for those whose phone speaks it first, but English for administrators. */
function useLocale(): Locale {
	const { user } = useUserContext();
	return !user.admin && device.languages()[0] === "es" ? "es" : "en";
}

/** The locale once its texts are there; until then the one before, so that no screen is taken away. */
function useReadyLocale(locale: Locale): Locale | undefined {
	const isReady = locale === "en" || loadedSpanish() !== undefined;
	const [shown, setShown] = useState(isReady ? locale : undefined);
	if (isReady && shown !== locale) setShown(locale);
	useEffect(() => {
		if (isReady) return;
		let isWanted = true;
		loadSpanish().then(() => isWanted && setShown(locale));
		return () => {
			isWanted = false;
		};
	}, [isReady, locale]);
	return isReady ? locale : shown;
}

let storedLocale: string | undefined;
function ready(locale: Locale) {
	registerLocale(locale);
	setPolyFills(locale);
	if (storedLocale === locale) return;
	storedLocale = locale;
	// Screen readers in a browser choose their voice by it.
	if (globalThis.document) document.documentElement.lang = locale;
	remember(APP_LOCALE_LANGUAGE_KEY, locale);
}

export function DefaultIntlProvider({ children, ...given }: PropsWithChildren<Partial<IntlProps>>) {
	const locale = useReadyLocale(useLocale());
	if (!locale) return null;
	ready(locale);
	return (
		<IntlProvider
			locale={locale}
			messages={locale === "es" ? loadedSpanish() : undefined}
			onError={onError}
			onWarn={onWarn}
			defaultRichTextElements={richText}
			{...given}
		>
			{children}
		</IntlProvider>
	);
}
