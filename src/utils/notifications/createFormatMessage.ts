import { createIntl, createIntlCache, type IntlConfig } from "react-intl";

export const INTL_CONFIG: IntlConfig = { locale: "en-US", onError: () => undefined };

/** Formats texts for code that runs without screens, always in English. */
export const createFormatMessage = () => createIntl(INTL_CONFIG, createIntlCache()).formatMessage;
