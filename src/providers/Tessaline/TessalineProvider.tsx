import { type PropsWithChildren, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { Masked } from "@/platform/screenSharing";
import { useAccountContext } from "@/providers/Account";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import {
	SensitiveContext,
	TessalineContext,
	type TessalineContextValue,
	tessalineContextDefaultValues,
} from "@/tessaline";
import { convertDateFormat, convertTimeFormat } from "@/utils/format";
import { recordError } from "@/utils/logging";
import { getFloatSeparators } from "./getFloatSeparators";

/** Tells the design system what it can't know: the business's formats, the language and the network. */
export function TessalineProvider({ children }: PropsWithChildren) {
	const intl = useIntl();
	const isOnline = useIsDeviceOnline();
	const { timezone, dateFormat, timeFormat, currencySymbol } = useAccountContext().account;
	const [headerHeight, setHeaderHeight] = useState(0);
	const floatSeparators = useMemo(() => getFloatSeparators(intl), [intl]);

	const value = useMemo<TessalineContextValue>(
		() => ({
			...tessalineContextDefaultValues,
			locale: intl.locale,
			dateFormat: convertDateFormat(dateFormat),
			timeFormat: convertTimeFormat(timeFormat),
			timeZone: timezone.name,
			isOnline,
			onLogError: (error) => recordError(error),
			floatSeparators,
			currencySymbol: currencySymbol || "$",
			headerHeight,
			setHeaderHeight,
			showAlert: alerts.alert,
		}),
		[
			intl.locale,
			dateFormat,
			timeFormat,
			timezone.name,
			isOnline,
			floatSeparators,
			currencySymbol,
			headerHeight,
		],
	);
	return (
		<TessalineContext value={value}>
			<SensitiveContext value={Masked}>{children}</SensitiveContext>
		</TessalineContext>
	);
}
