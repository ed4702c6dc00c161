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

/** Provides the design system with the business's formats, the language and the connection state. */
export function TessalineProvider({ children }: PropsWithChildren) {
	const intl = useIntl();
	const isOnline = useIsDeviceOnline();
	const { timezone, dateFormat, timeFormat, currencySymbol } = useAccountContext().account;
	const [headerHeight, keepHeaderHeight] = useState(0);
	// Updated as a transition: all forms and menus read this value, but none is visible before the screen that sets it.
	const setHeaderHeight = useCallback(
		(height: number) => startTransition(() => keepHeaderHeight(height)),
		[],
	);

	// Calculated at first use, since it takes long in browsers, and the first screens show no amounts.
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
