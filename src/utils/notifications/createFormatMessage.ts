import { createIntl, createIntlCache, type IntlConfig } from "react-intl";

export const INTL_CONFIG: IntlConfig = { locale: "en-US", onError: () => undefined };

/** For code that runs without screens: every text in English. */
export const createFormatMessage = () => createIntl(INTL_CONFIG, createIntlCache()).formatMessage;
