import { type PropsWithChildren, startTransition, useCallback, useMemo, useState } from "react";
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
import { type FloatSeparators, getFloatSeparators } from "./getFloatSeparators";

/** Tells the design system what it can't know: the business's formats, the language and the network. */
export function TessalineProvider({ children }: PropsWithChildren) {
	const intl = useIntl();
	const isOnline = useIsDeviceOnline();
	const { timezone, dateFormat, timeFormat, currencySymbol } = useAccountContext().account;
	const [headerHeight, keepHeaderHeight] = useState(0);
	// Every form and menu reads it, and none before the screen that sets it stands.
	const setHeaderHeight = useCallback(
		(height: number) => startTransition(() => keepHeaderHeight(height)),
		[],
	);

	// A browser takes long to find out, and the first screens ask for no amount.
	const floatSeparators = useMemo(() => {
		let found: FloatSeparators | undefined;
		return () => {
			found ??= getFloatSeparators(intl);
			return found;
		};
	}, [intl]);

	const value = useMemo<TessalineContextValue>(
		() => ({
			...tessalineContextDefaultValues,
			get floatSeparators() {
				return floatSeparators();
			},
			locale: intl.locale,
			dateFormat: convertDateFormat(dateFormat),
			timeFormat: convertTimeFormat(timeFormat),
			timeZone: timezone.name,
			isOnline,
			onLogError: (error) => recordError(error),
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
			setHeaderHeight,
		],
	);
	return (
		<TessalineContext value={value}>
			<SensitiveContext value={Masked}>{children}</SensitiveContext>
		</TessalineContext>
	);
}
