import {
	type ComponentProps,
	type PropsWithChildren,
	type ReactNode,
	useEffect,
	useState,
} from "react";
import { IntlProvider } from "react-intl";
import { getSpanishTexts, loadSpanish, registerLocale, setPolyFills } from "@/intl";
import { device } from "@/platform/device";
import { useUserContext } from "@/providers/User";
import { Text } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { APP_LOCALE_LANGUAGE_KEY, storeOptional } from "@/utils/storage";

type IntlProps = ComponentProps<typeof IntlProvider>;
type Locale = "en" | "es";

/* Constants, since a new object in any of these settings would recreate the formatter and re-render every text. */
const onError: IntlProps["onError"] = (error) => {
	// The English text is shown instead.
	if (error.code === "MISSING_TRANSLATION") return;
	// Without the language's data, the text is still shown, with simpler formatting.
	if (error.code === "MISSING_DATA") return recordError(error);
	throw error;
};
/** Ignores the advice to precompile texts: a screen has too few to matter. */
const onWarn = () => undefined;
const richText: IntlProps["defaultRichTextElements"] = {
	strong: (pieces: ReactNode[]) => <Text emphasis="strong">{pieces.join(",")}</Text>,
};

/** Spanish if it is the phone's first language, but always English for administrators. */
function useLocale(): Locale {
	const { user } = useUserContext();
	return !user.admin && device.languages()[0] === "es" ? "es" : "en";
}

/** The locale whose texts are loaded. Until then the previous one stays, so that no screen disappears. */
function useReadyLocale(locale: Locale): Locale | undefined {
	const isReady = locale === "en" || getSpanishTexts() !== undefined;
	const [loadedLocale, setLoadedLocale] = useState(isReady ? locale : undefined);
	if (isReady && loadedLocale !== locale) setLoadedLocale(locale);
	useEffect(() => {
		if (isReady) return;
		let isCurrent = true;
		void loadSpanish().then(() => {
			if (isCurrent) setLoadedLocale(locale);
		});
		return () => {
			isCurrent = false;
		};
	}, [isReady, locale]);
	return isReady ? locale : loadedLocale;
}

let storedLocale: string | undefined;
function prepareLocale(locale: Locale) {
	registerLocale(locale);
	setPolyFills(locale);
	if (storedLocale === locale) return;
	storedLocale = locale;
	// Screen readers in browsers choose their voice by this attribute.
	if (globalThis.document) document.documentElement.lang = locale;
	storeOptional(APP_LOCALE_LANGUAGE_KEY, locale);
}

/** Other properties override those below. */
export function DefaultIntlProvider({
	children,
	...overridingProps
}: PropsWithChildren<Partial<IntlProps>>) {
	const preferredLocale = useLocale();
	const locale = useReadyLocale(preferredLocale);
	if (!locale) return null;
	prepareLocale(locale);
	return (
		<IntlProvider
			locale={locale}
			messages={locale === "es" ? getSpanishTexts() : undefined}
			onError={onError}
			onWarn={onWarn}
			defaultRichTextElements={richText}
			{...overridingProps}
		>
			{children}
		</IntlProvider>
	);
}
