import type { PropsWithChildren } from "react";
import { IntlProvider } from "react-intl";

export function DefaultIntlProvider({ children }: PropsWithChildren) {
	return (
		<IntlProvider locale="en" onError={() => undefined}>
			{children}
		</IntlProvider>
	);
}
